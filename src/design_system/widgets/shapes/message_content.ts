import { i18n } from '#/i18n';
import type { MeaMaxi, MeaMaxiInternal, MeaMini } from '#/sdk_model/common/message_blocks';
import type { OutputWarning } from '#/sdk_model/common/messages';
import type { InformationBannerItem } from '#/sdk_model/itinerary_results/information_banner_item';
import type { InfoMessageCardProps } from './info_message_card';
import type { MessageProps } from './message';
import { infoMessageTypeOf } from './message_type';

// What the backend's messages put into a `Message` or an `InfoMessageCard`: <Message {...messageOf(mea)} />

/** The lines of a message, or else its paragraphs, each behind its title. */
const textOf = ({ description, paragraphs = [] }: MeaMaxi, afterTitle: string): string =>
  description.length
    ? description.join('\n')
    : paragraphs.map(({ title, text }) => title + afterTitle + text).join('\n\n');

export const messageOf = (message: MeaMaxi, onLink?: (address: string) => void): MessageProps => ({
  type: infoMessageTypeOf(message.severity),
  title: message.title,
  text: textOf(message, '\n'),
  link: message.action && { label: message.action.title, action: () => onLink?.(message.action!.url) },
});

export const messageOfInternal = (message: MeaMaxiInternal, action: () => void): MessageProps => ({
  type: infoMessageTypeOf(message.severity),
  title: message.title,
  text: message.description.join('\n'),
  link: { label: message.actionLabel, action },
});

export const messageOfWarning = ({ title, description }: OutputWarning): MessageProps => ({
  type: 'warning',
  title,
  text: description,
});

const tones: Record<string, InfoMessageCardProps['tone']> = {
  WARNING: 'warning',
  ALERT: 'alert',
  POSITIVE: 'positive',
};
const toneOf = (severity: string) => tones[severity.toUpperCase()] ?? 'info';

export const cardOf = (message: MeaMaxi): InfoMessageCardProps => ({
  tone: toneOf(message.severity),
  title: message.title,
  text: textOf(message, ' : '),
});

export const cardOfInternal = ({ severity, title, description, actionLabel }: MeaMaxiInternal) => ({
  tone: toneOf(severity),
  title,
  text: description.join('\n'),
  linkLabel: actionLabel,
});

export const cardOfMini = ({ severity, description }: MeaMini): InfoMessageCardProps => ({
  tone: toneOf(severity),
  text: description,
});

const bannerTones: Record<string, InfoMessageCardProps['tone']> = {
  positive: 'positive',
  warning: 'warning',
  error: 'alert',
};

export const cardOfBanner = ({ icon, title, description, semanticDescription }: InformationBannerItem) => ({
  tone: bannerTones[icon?.iconName ?? ''] ?? ('info' as const),
  title,
  text: description,
  spokenText: semanticDescription,
  linkLabel: i18n('readMore'),
});
