/** Texts of times and prices, in the passenger's language and on the clocks of the stations. */
export class Labels {
  constructor(readonly language: string) {}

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

  duration(minutes: number): string {
    const hours = Math.floor(minutes / 60);
    const rest = minutes % 60;
    if (!hours) return `${rest} min`;
    return rest ? `${hours} h ${String(rest).padStart(2, '0')}` : `${hours} h`;
  }

  price = (cents: number): string =>
    new Intl.NumberFormat(this.language, { style: 'currency', currency: 'EUR' }).format(cents / 100);

  /** Chooses among the languages that the backend speaks. */
  say(texts: Readonly<Record<'fr' | 'en' | 'de' | 'es' | 'it' | 'nl', string>>): string {
    return (texts as Record<string, string>)[this.language.slice(0, 2)] ?? texts.fr;
  }
}
