import { service } from './service';

export interface DeviceCalendar {
  readonly id: string;
  readonly name?: string | undefined;
  /** A CSS colour. */
  readonly color?: string | undefined;
  readonly isReadOnly: boolean;
  readonly accountName?: string | undefined;
  readonly accountType?: string | undefined;
}

export interface DeviceEvent {
  readonly title: string;
  readonly start: Temporal.ZonedDateTime;
  readonly end: Temporal.ZonedDateTime;
  readonly description?: string | undefined;
  readonly url?: string | undefined;
  /** Minutes before the start. */
  readonly reminders: readonly number[];
}

/** The calendars of the phone's own calendar app. */
export interface DeviceCalendars {
  getAll(): Promise<readonly DeviceCalendar[]>;
  /** Nothing when the phone makes none. */
  create(name: string, color: string): Promise<DeviceCalendar | undefined>;
  /** Whether all are written. Those that could be written stay when others fail. */
  addEvents(calendar: DeviceCalendar, events: readonly DeviceEvent[]): Promise<boolean>;
}

/** A browser reaches no calendar, but the phone's calendar app takes a file of events. */
export const deviceCalendars = service<DeviceCalendars>(() => ({
  getAll: async () => [],
  create: async (name, color) => ({ id: name, name, color, isReadOnly: false }),
  async addEvents({ name = 'events' }, events) {
    const address = URL.createObjectURL(new Blob([writeEvents(events)], { type: 'text/calendar' }));
    Object.assign(document.createElement('a'), { href: address, download: `${name}.ics` }).click();
    setTimeout(() => URL.revokeObjectURL(address), 60_000);
    return true;
  },
}));

/** The events in the form of RFC 5545. */
export function writeEvents(events: readonly DeviceEvent[]): string {
  const now = Temporal.Now.instant();
  const lines = events.flatMap(({ title, start, end, description, url, reminders }) => [
    'BEGIN:VEVENT',
    `UID:${crypto.randomUUID()}`,
    `DTSTAMP:${write(now)}`,
    `DTSTART:${write(start.toInstant())}`,
    `DTEND:${write(end.toInstant())}`,
    `SUMMARY:${escape(title)}`,
    ...(description ? [`DESCRIPTION:${escape(description)}`] : []),
    ...(url ? [`URL:${url.replace(/\s/g, '')}`] : []),
    ...reminders.flatMap((minutes) => [
      'BEGIN:VALARM',
      'ACTION:DISPLAY',
      `DESCRIPTION:${escape(title)}`,
      `TRIGGER:-PT${minutes}M`,
      'END:VALARM',
    ]),
    'END:VEVENT',
  ]);
  return ['BEGIN:VCALENDAR', 'VERSION:2.0', 'PRODID:-//Railvo//Railvo//FR', ...lines, 'END:VCALENDAR', '']
    .map(fold)
    .join('\r\n');
}

const write = (instant: Temporal.Instant) => instant.toString({ smallestUnit: 'second' }).replace(/[-:]/g, '');
const escape = (text: string) => text.replace(/[\\;,]/g, '\\$&').replace(/\r?\n/g, '\\n');
/** A line has 75 bytes at most, and a letter with an accent takes two. */
const fold = (line: string) => line.replace(/[^]{36}(?=[^])/gu, '$&\r\n ');
