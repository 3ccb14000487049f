const twoDigits = (value: number) => String(value).padStart(2, '0');

/** A day as passengers write it, in every language of the app: 14/10/1980. */
export const writeDate = ({ day, month, year }: Temporal.PlainDate): string =>
  `${twoDigits(day)}/${twoDigits(month)}/${String(year).padStart(4, '0')}`;

/** The day that a text such as 14/10/1980 names, if the calendar has it. */
export function readDate(text: string): Temporal.PlainDate | undefined {
  const [, day, month, year] = /^(\d\d)\/(\d\d)\/(\d{4})$/.exec(text) ?? [];
  try {
    return Temporal.PlainDate.from(`${year}-${month}-${day}`);
  } catch {
    return undefined;
  }
}

/** The first day of the month that a text such as 10/2026 or 10/26 names. */
export const readMonth = (text: string): Temporal.PlainDate | undefined =>
  readDate(`01/${text.replace(/\/(?=\d\d$)/, '/20')}`);
