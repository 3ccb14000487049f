import { Separator } from '#/design_system/widgets/shapes/separator';
import type { ShortItineraryIcon } from '#/sdk_model/itinerary_results/short_itinerary_icon';
import type { OnBoardService } from '#/sdk_model/trips/services';
import type { Transporter } from '#/sdk_model/trips/ticket_consultation';
import { JourneyExtraInfos } from './journey_extra_infos';
import { type JourneyEnd, JourneyTimetable } from './journey_timetable';
import css from './journey_summary.module.css';

type Props = {
  date: string;
  /** Tells a way other than the one searched. */
  alternativeLabel?: string | undefined;
  departure: JourneyEnd;
  arrival: JourneyEnd;
  quantities?: ReadonlyMap<string, number> | undefined;
  duration?: string | undefined;
  transporters?: readonly Transporter[];
  transportersLabel?: string | undefined;
  services?: readonly OnBoardService[];
  icons?: readonly ShortItineraryIcon[];
  hasDivider?: boolean;
};

/** One journey in short: its day, its ends, and how one travels. */
export function JourneySummary({ date, alternativeLabel, departure, arrival, quantities, ...more }: Props) {
  const { duration, transporters = [], transportersLabel, services, icons = [], hasDivider = true } = more;
  return (
    <section className={css.summary}>
      <div className={css.head}>
        <h2>{date}</h2>
        {alternativeLabel && <span>{alternativeLabel}</span>}
      </div>
      <Separator kind="rule" />
      <JourneyTimetable departure={departure} arrival={arrival} quantities={quantities} />
      {hasDivider && <Separator kind="rule" />}
      {(duration || transporters.length > 0 || services) && (
        <JourneyExtraInfos duration={duration} transporters={transporters} services={services} icons={icons} />
      )}
      {transportersLabel && <b>{transportersLabel}</b>}
    </section>
  );
}
