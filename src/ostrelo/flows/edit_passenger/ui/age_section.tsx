/*
 * Lets the user choose an age rank and, where that rank requires it, type the age in years. Both
 * go straight to the shared passenger cubit, and the age shown is read back from its state.
 * Choosing another rank clears the age, which gives the field the focus when it is mounted.
 * Non-digits are stripped, and an emptied field is stored as undefined, since `Number('')` would
 * make it 0.
 */
import { Expandable } from '#/design_system/widgets/components/expandable';
import { ToggleCard } from '#/design_system/widgets/forms/choices/toggle';
import { DropDown } from '#/design_system/widgets/forms/inputs/drop_down';
import { without } from '#/design_system/widgets/forms/inputs/editing';
import { Input } from '#/design_system/widgets/forms/inputs/input';
import { inputAgeDescriptor } from '#/design_system/widgets/forms/inputs/input_descriptors';
import { i18n } from '#/i18n';
import { usePassenger } from './passenger';
import css from './age_section.module.css';

/** The age as a rank, and in years where the price depends on it. */
export function AgeSection({ minAge = 0 }: { minAge?: number }) {
  const [passenger, edit] = usePassenger();
  const { ageRank, isAnonymous, options, traveler } = passenger;
  // A `minAge` of 0 sets no limit. Otherwise a rank stays only if it reaches beyond that age: with
  // 12, a rank from 4 to 11 goes, and so would one ending at exactly 12. A rank without an upper
  // limit always stays.
  const ranks = options.ageRanks.filter(({ maxAge = Infinity }) => !minAge || maxAge > minAge);
  return (
    <div>
      <DropDown
        label={i18n('passengerType')}
        options={ranks.map(({ code, label }) => ({ value: code, label }))}
        selected={ageRank.code}
        onSelect={edit.selectAgeRank}
        disabled={!isAnonymous}
        disabledHint={ageRank.label}
      />
      <Expandable open={!!ageRank.ageRequired}>
        {ageRank.ageRequired && (
          <div className={css.years}>
            <Input
              {...inputAgeDescriptor(i18n('editPassengers_ageHintText'), [(age) => passenger.judgeAge(Number(age))])}
              format={without(/\D/g)}
              value={traveler.age?.toString() ?? ''}
              onChange={(age) => edit.change({ age: age ? Number(age) : undefined })}
              autoFocus={traveler.age === undefined}
            />
            {ageRank.withoutSeatAssignmentAuthorized && (
              <ToggleCard
                title={i18n('editPassenger_childUnderFour_withoutSeatAssignment_label')}
                checked={!!traveler.withoutSeatAssignment}
                onChange={(withoutSeatAssignment) => edit.change({ withoutSeatAssignment })}
              />
            )}
          </div>
        )}
      </Expandable>
    </div>
  );
}
