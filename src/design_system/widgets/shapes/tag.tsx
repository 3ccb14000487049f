import { Icon, type IconName } from '#/design_system/widgets/icons/icon';
import css from './tag.module.css';

/** What a highlighted part of the app is about. */
export type Topic = 'discount' | 'promo' | 'proactivity' | 'tips' | 'travel';

export const topicIcons = {
  discount: 'Mobility/suitcase_full',
  promo: 'Divers/deals_full',
  proactivity: 'Divers/lightning_bolt_full',
  tips: 'Divers/tip_full',
  travel: 'Mobility/suitcase_full',
} as const satisfies Record<Topic, string>;

type Props = {
  topic: Topic;
  text?: string | undefined;
  size?: 'small' | 'medium';
  /** Drawn before the text. */
  icon?: IconName | undefined;
};

/** A short text on a colour that tells its topic. */
export function Tag({ topic, text, size = 'medium', icon }: Props) {
  return (
    <span className={css.tag} data-topic={topic} data-size={size}>
      {icon && <Icon name={icon} />}
      {text}
    </span>
  );
}
