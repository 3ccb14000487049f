import type { InfoMessageType } from '#/design_system/widgets/shapes/message_type';

const types: Readonly<Record<string, InfoMessageType>> = {
  DISRUPTION_DELAYED: 'delay',
  DISRUPTION_DELETED: 'train_delete',
  DISRUPTION_LIMITATION: 'warning_red',
  DISRUPTION_STOP_ADDED: 'info_message',
  DISRUPTION_STOP_DELETED: 'alert',
  DISRUPTION_STOP_REPORT: 'warning_red',
  DISRUPTION_CREATION_RAIL: 'info_message',
  DISRUPTION_CREATION_ROAD: 'info_message',
  DISRUPTION_COURSE_EXTENSION: 'info_message',
  CONJUNCTURAL_MESSAGE_DELAYED: 'delay',
  CONJUNCTURAL_MESSAGE_INFO: 'info_message',
  CONJUNCTURAL_MESSAGE_PROBLEM: 'warning_red',
  CONJUNCTURAL_MESSAGE_WORK: 'roadworks',
};

/** The message that tells a disruption of that type. */
export const messageTypeOfDisruption = (type: string | undefined): InfoMessageType =>
  (type && types[type]) || 'warning_red';
