import { Checkbox } from '#/design_system/widgets/forms/choices/checkbox';
import { Card } from './card';
import { Tag, type Topic, topicIcons } from './tag';
import css from './notification_card.module.css';

type Props = {
  topic: Topic;
  title?: string | undefined;
  text: string;
  date: string;
  isUnread: boolean;
  onPress: () => void;
  onLongPress?: (() => void) | undefined;
  /** Whether the card is ticked, while several are being chosen. */
  selected?: boolean | undefined;
  onSelect?: ((selected: boolean) => void) | undefined;
};

/** A notification that the passenger has received. */
export function NotificationCard(notification: Props) {
  const { topic, title, text, date, isUnread, onPress, onLongPress, selected, onSelect } = notification;
  const content = (
    <span className={css.content} data-topic={topic} data-selecting={selected !== undefined}>
      <span className={css.head}>
        <Tag topic={topic} icon={topicIcons[topic]} />
        {title && <b>{title}</b>}
        {isUnread && <i />}
      </span>
      <span className={css.text}>{text}</span>
      <small>{date}</small>
    </span>
  );
  return selected === undefined ? (
    <Card onPress={onPress} onLongPress={onLongPress}>
      {content}
    </Card>
  ) : (
    <Card
      header={
        <Checkbox row checked={selected} onChange={onSelect}>
          {content}
        </Checkbox>
      }
    />
  );
}
