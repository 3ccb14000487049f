import type { IconName } from '#/design_system/widgets/icons/icon';

/** The icon of each type of message. Its colours are in `message_type.module.css`. */
export const messageIcons = {
  alert: 'MEA/alert',
  positive: 'MEA/positive',
  delay: 'MEA/delay',
  warning: 'MEA/warning',
  warning_red: 'MEA/warning',
  info_action: 'MEA/info_action',
  info_action_warning: 'MEA/info_action',
  info_message: 'MEA/info_message',
  train_delete: 'MEA/train_delete',
  roadworks: 'MEA/roadworks',
  insurance: 'MEA/insurance',
  covid: 'MEA/covid',
} as const satisfies Record<string, IconName>;

export type InfoMessageType = keyof typeof messageIcons;

const bySeverity: Record<string, InfoMessageType> = {
  delai: 'delay',
  warning: 'warning',
  warning_red: 'warning_red',
  alert: 'alert',
  positive: 'positive',
  info_message: 'info_message',
  train_delete: 'train_delete',
  roadworks: 'roadworks',
};

/** The type of message for a severity that the backend names. */
export const infoMessageTypeOf = (severity: string): InfoMessageType =>
  bySeverity[severity.toLowerCase()] ?? 'info_action';

/** The type of message of that name, such as the backend gives to an icon. */
export const infoMessageTypeNamed = (name: string): InfoMessageType =>
  Object.hasOwn(messageIcons, name) ? (name as InfoMessageType) : 'info_action';
