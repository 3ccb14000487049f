/** The day that a traveller's record names, with or without a time. */
export const readBirthDate = (dateOfBirth: string | undefined): Temporal.PlainDate | undefined =>
  dateOfBirth ? Temporal.PlainDate.from(dateOfBirth.slice(0, 10)) : undefined;

/** As the backend wants to read it. */
export const writeBirthDate = (day: Temporal.PlainDate): string => `${day.toString()}T00:00:00.000`;

/** In whole years; the birthday itself counts. */
export const ageOn = (day: Temporal.PlainDate, birthDate: Temporal.PlainDate): number =>
  birthDate.until(day, { largestUnit: 'years' }).years;
