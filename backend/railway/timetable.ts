/*
 * Builds the whole timetable once, when the module is loaded, from the stations and lines in a
 * JSON file. Each line is unrolled into its departures in both directions, with the times at each
 * stop worked out from distance and speed. Later calls only choose from these trains by day, or
 * look a station up by id or by position. The same Station objects are used throughout, so other
 * code can compare them by identity.
 */
import { readFileSync } from 'node:fs';

interface Position {
  readonly latitude: number;
  readonly longitude: number;
}
export interface Station extends Position {
  readonly id: string;
  readonly label: string;
}
export type Mode = 'HST' | 'INTERCITY' | 'LORIQ' | 'COACH';
interface Line {
  readonly line: number;
  readonly mode: Mode;
  readonly kmPerHour: number;
  readonly firstDeparture: number;
  readonly lastDeparture: number;
  readonly everyMinutes: number;
  readonly stops: readonly string[];
}

/** Times are minutes since midnight of the day on which the train starts: 1490 is 00:50 of the next day. */
interface Call {
  readonly station: Station;
  readonly arrival: number;
  readonly departure: number;
  /** From the train's first station. */
  readonly km: number;
}
export interface Train {
  readonly number: string;
  readonly mode: Mode;
  readonly calls: readonly Call[];
  readonly runsOnWeekends: boolean;
}

const { stations, lines }: { stations: Station[]; lines: Line[] } = JSON.parse(
  readFileSync(new URL('./railway.json', import.meta.url), 'utf8'),
);
const byId = new Map(stations.map((station) => [station.id, station]));

export { stations };
/**
 * A known id wins; only other texts are tried as a position.
 */
export const stationById = (id: string): Station | undefined => byId.get(id) ?? nearestTo(id);

/** A passenger's position, such as "48.11;-1.68", stands for the station next to it. */
function nearestTo(position: string): Station | undefined {
  // An unknown id such as "XYZ" becomes NaN, and a missing longitude stays NaN, so neither is
  // taken for a place.
  const [latitude = NaN, longitude = NaN] = position.split(';').map(Number);
  if (Number.isNaN(latitude + longitude)) return undefined;
  const here = { latitude, longitude };
  // There is no limit to the distance: a position far from the network still gets the nearest
  // station.
  return stations.reduce((best, station) => (distance(station, here) < distance(best, here) ? station : best));
}

const radians = (degrees: number) => (degrees * Math.PI) / 180;

/** As the rails lie: a fifth longer than the crow flies. */
function distance(a: Position, b: Position): number {
  const [from, to] = [radians(a.latitude), radians(b.latitude)];
  // The haversine formula, which stays accurate for stations that are close together.
  const chord =
    Math.sin((to - from) / 2) ** 2 +
    Math.cos(from) * Math.cos(to) * Math.sin(radians(b.longitude - a.longitude) / 2) ** 2;
  return 1.2 * 2 * 6371 * Math.asin(Math.sqrt(chord));
}

/**
 * Minutes that a train stands at each stop after its first.
 */
const dwell = 4;

function callsOf(stops: readonly Station[], start: number, kmPerHour: number): Call[] {
  const calls: Call[] = [];
  for (const station of stops) {
    const last = calls.at(-1);
    const way = last ? distance(last.station, station) : 0;
    // For 100 km at 200 km an hour a train that left at 480 arrives at 510, and with the stop it
    // leaves again at 514. The first station has no way before it, so arrival and departure are
    // both the start.
    const arrival = last ? last.departure + Math.round((way / kmPerHour) * 60) : start;
    calls.push({ station, arrival, departure: last ? arrival + dwell : arrival, km: (last?.km ?? 0) + way });
  }
  return calls;
}

/** Every train of the network, in both directions. Numbers stay the same from day to day; even ones lead back. */
export const trains: readonly Train[] = lines.flatMap(
  ({ line, mode, kmPerHour, firstDeparture, lastDeparture, everyMinutes, stops }) => {
    const there = stops.map((id) => byId.get(id)!);
    // The 1 counts the first departure itself: from 360 to 1320 every 60 minutes makes 17 starts.
    const starts = Math.floor((lastDeparture - firstDeparture) / everyMinutes) + 1;
    return Array.from({ length: starts }, (_, index) => index).flatMap((index) =>
      [there, there.toReversed()].map((way, back) => ({
        number: String(line * 400 + index * 2 + 1 - back + 5000),
        mode,
        calls: callsOf(way, firstDeparture + index * everyMinutes, kmPerHour),
        runsOnWeekends: index % 3 !== 1,
      })),
    );
  },
);

const onWeekdays = trains;
/**
 * Starts 1, 4, 7 and so on, counted from 0, run on weekdays only, in both directions.
 */
const onWeekends = trains.filter(({ runsOnWeekends }) => runsOnWeekends);

export function trainsOn(day: Temporal.PlainDate): readonly Train[] {
  if (day.month === 12 && day.day === 25) return [];
  // Temporal counts Monday as 1, so 6 and 7 are the weekend.
  return day.dayOfWeek > 5 ? onWeekends : onWeekdays;
}
