import { LinkButton } from '#/design_system/widgets/forms/link_button';
import { Icon } from '#/design_system/widgets/icons/icon';
import { i18n } from '#/i18n';
import css from './header_message.module.css';

const icons = {
  positive: 'MEA/positive',
  info: 'MEA/info_message',
  warning: 'MEA/warning',
  error: 'MEA/alert',
  crisis: 'MEA/covid',
} as const;

export type HeaderMessageType = keyof typeof icons;

/** The type that the backend names; whatever it doesn't know here is an information. */
export const headerMessageTypeOf = (name: string): HeaderMessageType =>
  Object.hasOwn(icons, name) ? (name as HeaderMessageType) : 'info';

type Props = {
  type: HeaderMessageType;
  text: string;
  link?: { label: string; action: () => void } | undefined;
  onClose: () => void;
};

/** News at the top of a page, until it is closed. */
export const HeaderMessage = ({ type, text, link, onClose }: Props) => (
  <section className={css.message} data-type={type}>
    <Icon name={icons[type]} />
    <div className={css.content}>
      <p>{text}</p>
      {link && (
        <LinkButton arrow="right" action={link.action}>
          {link.label}
        </LinkButton>
      )}
    </div>
    <button type="button" aria-label={i18n('close')} onClick={onClose}>
      <Icon name="Native/close_ios" />
    </button>
  </section>
);
