import { de } from './texts/de';
import { en } from './texts/en';
import { es } from './texts/es';
import { fr } from './texts/fr';
import { it } from './texts/it';
import { nl } from './texts/nl';

/** What every language has. */
export type Texts = typeof fr;
const languages: Readonly<Record<string, Texts>> = { fr, en, de, es, it, nl };

/** Formatters are slow to make, so what one language needs is made once. */
const made = new Map<string, Labels>();

/** Texts, times and prices in the passenger's language and on the clocks of the stations. */
export class Labels {
  readonly texts: Texts;
  readonly time: (time: Temporal.ZonedDateTime) => string;
  readonly day: (time: Temporal.ZonedDateTime) => string;
  readonly shortDay: (time: Temporal.ZonedDateTime) => string;
  readonly #price: Intl.NumberFormat;

  private constructor(readonly language: string) {
    this.texts = languages[language.slice(0, 2)] ?? fr;
    const formatter = (options: Intl.DateTimeFormatOptions) => {
      const format = new Intl.DateTimeFormat(language, { ...options, timeZone: 'Europe/Paris' });
      return (time: Temporal.ZonedDateTime) => format.format(time.epochMilliseconds);
    };
    this.time = formatter({ hour: '2-digit', minute: '2-digit', hourCycle: 'h23' });
    this.day = formatter({ weekday: 'long', day: 'numeric', month: 'long' });
    this.shortDay = formatter({ weekday: 'short', day: 'numeric', month: 'short' });
    this.#price = new Intl.NumberFormat(language, { style: 'currency', currency: 'EUR' });
  }

  /** For what a request accepts. */
  static accepted(accepted = ''): Labels {
    const language = accepted.match(/^[a-z]{2}(-[A-Z]{2})?\b/)?.[0] ?? 'fr-FR';
    const labels = made.get(language) ?? new Labels(language);
    made.set(language, labels);
    return labels;
  }

  dayAndTime = (time: Temporal.ZonedDateTime): string => `${this.day(time)}, ${this.time(time)}`;
  price = (cents: number): string => this.#price.format(cents / 100);

  duration(minutes: number): string {
    const hours = Math.floor(minutes / 60);
    const rest = minutes % 60;
    if (!hours) return `${rest} min`;
    return rest ? `${hours} h ${String(rest).padStart(2, '0')}` : `${hours} h`;
  }
}
