import { readDate } from '#/design_system/widgets/forms/inputs/dates';
import type { InputAdditionalCheck } from '#/design_system/widgets/forms/inputs/input_descriptors';
import { i18n } from '#/i18n';
import { ageOn } from '#/ostrelo/shared/travelers/birth_date';
import { type DaysOfWeek, toDaysOfWeek } from '#/sdk_model/alerts/days_and_times';

/** For a date of birth that is right in itself. */
export const minAgeCheck =
  (minAge: number): InputAdditionalCheck =>
  (value) =>
    ageOn(Temporal.Now.plainDateISO(), readDate(value)!) < minAge
      ? i18n('birthDate_error_tooYoungWithAge', minAge)
      : undefined;

/** For calendars that offer some days of the week only. */
export const isOnOtherDayThan =
  (forbidden: readonly DaysOfWeek[]) =>
  (day: Temporal.PlainDate): boolean =>
    !forbidden.includes(toDaysOfWeek(day));
