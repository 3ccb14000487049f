import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { Chip } from '#/design_system/widgets/forms/choices/chip';
import { Icon } from '#/design_system/widgets/icons/icon';
import { i18n } from '#/i18n';
import { formatTime } from '#/i18n/dates';
import { toDay } from './days';
import { RangeCalendar } from './range_calendar';
import {
  addInward,
  type Bounds,
  chooseDay,
  type DateMode,
  hoursOf,
  leaveTomorrow,
  nearestHour,
  type TravelDates,
} from './travel_hours';
import css from './date_picker.module.css';

type Props = {
  dates: TravelDates;
  onChange: (dates: TravelDates) => void;
  /** The date that is chosen first. */
  mode?: DateMode;
  /** A single leg can be chosen alone; its date is then the outward one. */
  legs?: 'both' | DateMode;
  /** Whether a return can be taken away again. */
  isInwardDismissible?: boolean;
  firstDate?: Temporal.ZonedDateTime | undefined;
  lastDate?: Temporal.ZonedDateTime | undefined;
};

const twoDigits = (hour: number) => String(hour).padStart(2, '0');

/** When to leave and when to come back: a calendar, and the hours of the chosen day. */
export function DatePicker({
  dates,
  onChange,
  mode: firstMode = 'outward',
  legs = 'both',
  isInwardDismissible = false,
  firstDate,
  lastDate,
}: Props) {
  const [now] = useState(() => Temporal.Now.zonedDateTimeISO());
  const [mode, setMode] = useState(firstMode);
  const bounds: Bounds = { now, first: firstDate ?? now, last: lastDate ?? now.add({ days: 365 }) };
  const { outward, inward } = dates;

  const begin = useEffectEvent(() => {
    const later = leaveTomorrow(outward, now);
    if (later !== outward) onChange({ outward: later, inward });
  });
  useEffect(() => begin(), []);

  function edit(next: DateMode) {
    setMode(next);
    if (next === 'inward' && !inward) onChange(addInward(dates));
  }

  function removeInward() {
    setMode('outward');
    onChange({ outward });
  }

  const leg = (each: DateMode, title: string) => (
    <Leg
      title={title}
      text={
        dates[each]
          ? i18n(
              'calendarOutwardDateTime',
              formatTime(dates[each], 'technical_calendarDateFormat'),
              twoDigits(nearestHour(each, dates, bounds)),
            )
          : i18n('trip_addInwardLabel')
      }
      isEdited={each === mode}
      onEdit={legs === 'both' ? () => edit(each) : undefined}
      onRemove={each === 'inward' && inward && isInwardDismissible ? removeInward : undefined}
    />
  );

  return (
    <div className={css.picker}>
      <RangeCalendar
        header={
          <div className={css.legs}>
            {leg('outward', legs === 'inward' ? i18n('trip_inwardLabel') : i18n('trip_outwardLabel'))}
            {legs === 'both' && leg('inward', i18n('trip_inwardLabel'))}
          </div>
        }
        first={toDay(bounds.first)}
        last={toDay(bounds.last)}
        today={toDay(now)}
        start={toDay(outward)}
        end={inward && toDay(inward)}
        editing={mode === 'inward' ? 'end' : 'start'}
        startLabel={i18n('trip_outwardLabel')}
        endLabel={i18n('trip_inwardLabel')}
        onSelect={(day) => onChange(chooseDay(mode, Temporal.PlainDate.from(day), dates, bounds))}
      />
      <Hours
        label={mode === 'inward' ? i18n('trip_inwardTimeLabel') : i18n('trip_outwardTimeLabel')}
        hours={hoursOf(mode, dates, bounds)}
        selected={nearestHour(mode, dates, bounds)}
        onSelect={(hour) => onChange({ ...dates, [mode]: dates[mode]!.with({ hour }) })}
      />
    </div>
  );
}

type LegProps = {
  title: string;
  text: string;
  isEdited: boolean;
  onEdit: (() => void) | undefined;
  onRemove: (() => void) | undefined;
};

function Leg({ title, text, isEdited, onEdit, onRemove }: LegProps) {
  const content = (
    <>
      <strong>{title}</strong> {text}
    </>
  );
  return (
    <div className={css.leg} data-edited={isEdited}>
      {onEdit ? (
        <button type="button" aria-pressed={isEdited} onClick={onEdit}>
          {content}
        </button>
      ) : (
        <p>{content}</p>
      )}
      {onRemove && (
        <button type="button" aria-label={i18n('delete_inward_date_accessibility')} onClick={onRemove}>
          <Icon name="NavigationAndAction/remove_circle" />
        </button>
      )}
    </div>
  );
}

type HoursProps = { label: string; hours: readonly number[]; selected: number; onSelect: (hour: number) => void };

function Hours({ label, hours, selected, onSelect }: HoursProps) {
  const strip = useRef<HTMLDivElement>(null);
  useEffect(() => {
    const chosen = strip.current!.querySelector<HTMLElement>('[aria-pressed="true"]');
    if (chosen) strip.current!.scrollLeft = chosen.offsetLeft - (strip.current!.clientWidth - chosen.offsetWidth) / 2;
  }, [selected]);

  return (
    <div ref={strip} role="group" aria-label={label} className={css.hours}>
      {hours.map((hour) => (
        <Chip key={hour} on="surface" selected={hour === selected} action={() => onSelect(hour)}>
          {i18n('timeHourSuffix', twoDigits(hour))}
        </Chip>
      ))}
    </div>
  );
}
