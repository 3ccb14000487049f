import { Spoken } from '#/design_system/widgets/components/spoken';
import { Icon } from '#/design_system/widgets/icons/icon';
import { i18n } from '#/i18n';
import { dayAndTime, departureTime } from './dates';
import css from './search_criteria.module.css';

type DateProps = {
  outward: Temporal.ZonedDateTime;
  /** Without one, it can't be changed. */
  onOutward?: (() => void) | undefined;
  inward?: Temporal.ZonedDateTime | undefined;
  /** Chooses the date of the way back; without one there is no way back. */
  onInward?: (() => void) | undefined;
  onRemoveInward?: (() => void) | undefined;
};

/** The days of a long-distance journey. */
export function DateSearch({ outward, onOutward, inward, onInward, onRemoveInward }: DateProps) {
  return (
    <div className={css.card}>
      <button type="button" disabled={!onOutward} onClick={onOutward}>
        <Spoken as={i18n('trip_outwardDateLabel_semantics', dayAndTime(outward))}>{dayAndTime(outward)}</Spoken>
      </button>
      {onInward && (
        <div className={css.inward}>
          <button type="button" onClick={onInward}>
            {inward ? (
              <Spoken as={i18n('trip_inwardDateLabel_semantics', dayAndTime(inward))}>{dayAndTime(inward)}</Spoken>
            ) : (
              <Spoken as={i18n('dateSearch_add_inward_accessibility')}>
                <span className={css.add}>{i18n('dateSearch_add_inward')}</span>
              </Spoken>
            )}
          </button>
          {inward && onRemoveInward && (
            <button
              type="button"
              className={css.remove}
              aria-label={i18n('dateSearch_delete_inward')}
              onClick={onRemoveInward}
            >
              <Icon name="NavigationAndAction/remove_input" />
            </button>
          )}
        </div>
      )}
    </div>
  );
}

type TimeProps = {
  time: Temporal.ZonedDateTime;
  isArrival?: boolean;
  /** Without one, it can't be changed. */
  onPress?: (() => void) | undefined;
};

/** When to leave or to arrive from door to door. */
export const TimeSearchButton = ({ time, isArrival = false, onPress }: TimeProps) => (
  <div className={css.card} data-narrow>
    <button type="button" disabled={!onPress} onClick={onPress}>
      <span className={css.label}>{isArrival ? i18n('toArrive') : i18n('toGo')}</span> {departureTime(time)}
    </button>
  </div>
);

/** How many travel, and their codes. */
export const PaxSearchButton = ({ count, onPress }: { count: number; onPress: () => void }) => (
  <div className={css.card} data-narrow>
    <button type="button" className={css.passengers} onClick={onPress}>
      <Icon name="Typology/default_avatar_plain" />
      <Spoken as={`${count} ${i18n('traveler', count)}`}>×{count}</Spoken>
      <i />
      <Icon name="Payment/card_discount" />
      {i18n('codes')}
    </button>
  </div>
);
