import type { ReactNode } from 'react';
import { Spoken } from '#/design_system/widgets/components/spoken';
import { Icon } from '#/design_system/widgets/icons/icon';
import { i18n } from '#/i18n';
import { Quantities } from './quantities';
import { speakTime } from './speak_time';
import css from './journey_timetable.module.css';

/** Where a journey begins or ends. */
export type JourneyEnd = {
  time?: string | undefined;
  /** The time and station that a disruption puts in their place. */
  newTime?: string | undefined;
  station?: string | undefined;
  newStation?: string | undefined;
  isDeleted?: boolean | undefined;
  /** Whether passengers are helped there to get on or off. */
  isAssisted?: boolean | undefined;
  spokenTime?: string | undefined;
  spokenStation?: string | undefined;
};

type Props = {
  departure: JourneyEnd;
  arrival: JourneyEnd;
  quantities?: ReadonlyMap<string, number> | undefined;
  /** Stands at the end of the arrival. */
  price?: ReactNode;
  /** Cuts the names of stations after one line. */
  isCompact?: boolean;
};

/** The two ends of a journey, with what a disruption changes there. */
export const JourneyTimetable = ({ departure, arrival, quantities, price, isCompact = false }: Props) => (
  <div className={css.timetable} data-compact={isCompact}>
    <div className={css.ends}>
      <End side="departure" end={departure} />
      <span className={css.side}>{quantities && <Quantities of={quantities} />}</span>
      <End side="arrival" end={arrival} />
      <span className={css.side}>{price}</span>
    </div>
  </div>
);

function End({ side, end }: { side: 'departure' | 'arrival'; end: JourneyEnd }) {
  const { time, newTime, station, newStation, isDeleted = false, isAssisted } = end;
  const place = end.spokenStation ?? newStation ?? station;
  return (
    <>
      <span className={css.time} data-deleted={isDeleted}>
        <Spoken as={speakTime(end, side)}>
          <b data-new={!!newTime}>{newTime || time}</b>
          {newTime && <s>{time}</s>}
        </Spoken>
      </span>
      <span className={css.station} data-deleted={isDeleted}>
        <Spoken as={[place, isAssisted && i18n('accessibility_station')].filter(Boolean).join(', ')}>
          <span>
            {isDeleted && <Icon name="MEA/train_delete" size={16} />}
            {newStation || station}
            {isAssisted && <Icon name="Typology/disabled_person_add" size={16} />}
          </span>
          {newStation && <s>{station}</s>}
        </Spoken>
      </span>
    </>
  );
}
