import { LinkButton } from '#/design_system/widgets/forms/link_button';
import { Icon } from '#/design_system/widgets/icons/icon';
import { type InfoMessageType, messageIcons } from './message_type';
import css from './message.module.css';
import types from './message_type.module.css';

export type MessageProps = {
  type: InfoMessageType;
  title?: string | undefined;
  text: string;
  link?: { label: string; action?: (() => void) | undefined } | undefined;
};

/** Tells about something that matters to the page. It can stand in a card. */
export const Message = ({ type, title, text, link }: MessageProps) => (
  <section className={`${types.colors} ${css.message}`} data-type={type}>
    <Icon name={messageIcons[type]} />
    <div className={css.content}>
      {title && <h2>{title}</h2>}
      {text && <p>{text}</p>}
      {link && <LinkButton action={link.action}>{link.label}</LinkButton>}
    </div>
  </section>
);
