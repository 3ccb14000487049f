import { Spoken } from '#/design_system/widgets/components/spoken';
import { Icon } from '#/design_system/widgets/icons/icon';
import { i18n } from '#/i18n';
import { Card } from './card';
import css from './info_message_card.module.css';

export type InfoMessageCardProps = {
  tone: 'positive' | 'info' | 'warning' | 'alert';
  title?: string | undefined;
  text: string;
  /** What screen readers say in place of the text. */
  spokenText?: string | undefined;
  /** Says what a press on the card does. */
  linkLabel?: string | undefined;
  onPress?: (() => void) | undefined;
  /** Shows the whole text where a press would lead to the rest of it. */
  isWhole?: boolean;
};

const icons = {
  positive: 'MEA/positive',
  info: 'MEA/info_message',
  warning: 'MEA/warning',
  alert: 'MEA/alert',
} as const;

export const spokenTitles = {
  positive: (title: string) => i18n('informationMessage_positive_details', title),
  info: (title: string) => i18n('informationMessage_info_details', title),
  warning: (title: string) => i18n('informationMessage_warning_details', title),
  alert: (title: string) => i18n('informationMessage_error_details', title),
};

/** A message that one can open to read more. */
export function InfoMessageCard(message: InfoMessageCardProps) {
  const { tone, title, text, spokenText = text, linkLabel, onPress, isWhole = false } = message;
  return (
    <Card tone={tone} onPress={onPress}>
      <span className={css.message} data-tone={tone}>
        <Icon name={icons[tone]} />
        <span className={css.content}>
          {title && (
            <b>
              <Spoken as={spokenTitles[tone](title)}>{title}</Spoken>
            </b>
          )}
          <span className={css.text} data-cut={!!onPress && !!linkLabel && !isWhole}>
            {spokenText === text ? text : <Spoken as={spokenText.replace(/\s*\n\s*/g, ' ')}>{text}</Spoken>}
          </span>
          {linkLabel && (
            <span className={css.link}>
              {linkLabel}
              <Icon name="NavigationAndAction/arrow_circle_right" size={16} />
            </span>
          )}
        </span>
      </span>
    </Card>
  );
}
