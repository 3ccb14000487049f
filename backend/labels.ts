import { de } from './texts/de';
import { en } from './texts/en';
import { es } from './texts/es';
import { fr } from './texts/fr';
import { it } from './texts/it';
import { nl } from './texts/nl';

/** What every language has. */
export type Texts = typeof fr;
const languages: Readonly<Record<string, Texts>> = { fr, en, de, es, it, nl };

/** Texts, times and prices in the passenger's language and on the clocks of the stations. */
export class Labels {
  readonly texts: Texts;
  constructor(readonly language: string) {
    this.texts = languages[language.slice(0, 2)] ?? fr;
  }

  private format(time: Temporal.ZonedDateTime, options: Intl.DateTimeFormatOptions): string {
    return new Intl.DateTimeFormat(this.language, { ...options, timeZone: time.timeZoneId }).format(
      time.epochMilliseconds,
    );
  }
  time = (time: Temporal.ZonedDateTime): string =>
    this.format(time, { hour: '2-digit', minute: '2-digit', hourCycle: 'h23' });
  day = (time: Temporal.ZonedDateTime): string => this.format(time, { weekday: 'long', day: 'numeric', month: 'long' });
  shortDay = (time: Temporal.ZonedDateTime): string =>
    this.format(time, { weekday: 'short', day: 'numeric', month: 'short' });
  dayAndTime = (time: Temporal.ZonedDateTime): string => `${this.day(time)}, ${this.time(time)}`;

  duration(minutes: number): string {
    const hours = Math.floor(minutes / 60);
    const rest = minutes % 60;
    if (!hours) return `${rest} min`;
    return rest ? `${hours} h ${String(rest).padStart(2, '0')}` : `${hours} h`;
  }

  price = (cents: number): string =>
    new Intl.NumberFormat(this.language, { style: 'currency', currency: 'EUR' }).format(cents / 100);
}
