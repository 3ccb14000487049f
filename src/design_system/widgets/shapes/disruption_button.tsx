import { Spoken } from '#/design_system/widgets/components/spoken';
import { ArrowLink } from '#/design_system/widgets/forms/arrow_link';
import { CounterIndicator } from '#/design_system/widgets/forms/choices/counter_indicator';
import { findIcon } from '#/design_system/widgets/icons/catalogue';
import { Icon } from '#/design_system/widgets/icons/icon';
import { lineSign } from '#/design_system/widgets/journeys/transport_pictures';
import { i18n } from '#/i18n';
import type { Disruption } from '#/sdk_model/traffic/disruption_and_real_time_labels';
import { Card } from './card';
import css from './disruption_button.module.css';
import types from './message_type.module.css';

type Props = {
  /** The first disruption of the journey or line. */
  disruption: Disruption;
  /** How many there are. */
  count: number;
  onPress: () => void;
  /** A card, and what it lies on; otherwise a row. */
  card?: 'background' | 'surface' | undefined;
};

/** What disturbs a journey; leads to the details. */
export function DisruptionButton({ disruption: { icon, lineIcon, trainLabel, title }, count, onPress, card }: Props) {
  const line = lineSign(lineIcon ?? '');
  const content = (
    <span className={`${types.colors} ${css.disruption}`} data-type={icon.iconName} data-card={!!card}>
      <span className={css.icon}>
        <Spoken as={i18n('accessibility_disruptionCountLabel', count)}>
          <Icon name={findIcon(icon)} />
          {count > 1 && (
            <span className={css.count}>
              <CounterIndicator count={count} />
            </span>
          )}
        </Spoken>
      </span>
      {line && <Icon name={line} label={`${lineIcon}.`} />}
      <span className={css.text}>
        {trainLabel && <b>{trainLabel}</b>} {title}
      </span>
    </span>
  );
  const isDeleted = icon.iconName === 'train_delete';
  return card ? (
    <Card on={card} leads="on" onPress={onPress} tone={isDeleted ? 'alert' : undefined} isFilled={isDeleted}>
      {content}
    </Card>
  ) : (
    <ArrowLink action={onPress}>{content}</ArrowLink>
  );
}
