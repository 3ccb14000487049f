/*
 * Lets the traveller pick one loyalty programme or none, with its number and, where the programme
 * requires it, a birth date. The fields are kept as text in local state and compared with their
 * starting values, to tell whether leaving needs confirming. Submitting turns them back into a
 * card and a date and closes the route with both; the caller applies them to the passenger.
 */
import { useState } from 'react';
import { Button } from '#/design_system/widgets/forms/button';
import { RadioGroup } from '#/design_system/widgets/forms/choices/radio_group';
import { readDate, writeDate } from '#/design_system/widgets/forms/inputs/dates';
import { Input } from '#/design_system/widgets/forms/inputs/input';
import {
  inputBirthDateDescriptor,
  inputLoyaltyNumberDescriptor,
} from '#/design_system/widgets/forms/inputs/input_descriptors';
import { InputForm } from '#/design_system/widgets/forms/inputs/input_form';
import { Page } from '#/design_system/widgets/navigation/page';
import { i18n } from '#/i18n';
import { useConfirmedLeave } from '#/ostrelo/shared/form/use_confirmed_leave';
import { useClose } from '#/platform/router/view';
import { ItineraryLoyaltyCard } from '#/sdk_model/itinerary_request/itinerary_passengers';
import { LoyaltyCardOption } from '#/sdk_model/itinerary_request/loyalty_card_option';
import { ChooseLoyaltyCardScreenRoute, type LoyaltyCardArgs } from '../edit_passenger_pages';
import css from './choose_loyalty_card_screen.module.css';

/**
 * `before` holds the remaining argument, the former birth date, which leaves the name `birthDate`
 * free for the edited text.
 */
export default function ChooseLoyaltyCardScreen({ loyaltyCards, selectedCard, ...before }: LoyaltyCardArgs) {
  const close = useClose(ChooseLoyaltyCardScreenRoute);
  // The entry for no programme comes first, so `programs[0]` exists even when no loyalty cards are
  // offered.
  const programs = [LoyaltyCardOption.none(i18n('withoutLoyaltyProgram')), ...loyaltyCards];
  // A card whose programme isn't among those offered also falls back to the first entry.
  const held = programs.find(({ code }) => code === selectedCard?.code) ?? programs[0]!;
  // The stored number includes the prefix, while the field edits only the rest: with the prefix
  // AB, AB123 is shown as 123 and joined again on submit.
  const numberBefore = selectedCard?.number?.slice(held.prefix.length) ?? '';
  const dateBefore = before.birthDate ? writeDate(before.birthDate) : '';

  const [code, setCode] = useState(held.code);
  const [number, setNumber] = useState(numberBefore);
  const [birthDate, setBirthDate] = useState(dateBefore);
  // Choosing another programme and then the former one still counts as a change if there was a
  // number, because `select` has emptied it.
  useConfirmedLeave(code !== held.code || number !== numberBefore || birthDate !== dateBefore);

  function select(code: string) {
    setCode(code);
    // A number belongs to its programme and prefix, so it isn't carried over to another. The birth
    // date is the traveller's own and stays.
    setNumber('');
  }

  function submit() {
    const { label, prefix } = programs.find((program) => program.code === code)!;
    // Without a programme code the card gets no number. A date that can't be read falls back to
    // the former one, so emptying the field doesn't remove it.
    close({
      loyaltyCard: new ItineraryLoyaltyCard({ code, label, prefix, number: code ? prefix + number : undefined }),
      birthDate: readDate(birthDate) ?? before.birthDate,
    });
  }

  // The fields are rendered only under the chosen programme, because all programmes share the one
  // `number` and `birthDate` state.
  return (
    <InputForm onSubmit={submit}>
      <Page title={i18n('passenger_editLoyaltyProgram')} footer={<Button type="submit">{i18n('validate')}</Button>}>
        <RadioGroup
          look="cards"
          label={i18n('passenger_editLoyaltyProgram')}
          options={programs.map(({ label, prefix, requiresBirthdate, ...program }) => ({
            value: program.code,
            label,
            content: program.code && (
              <div className={css.fields}>
                {program.code === code && (
                  <Input
                    {...inputLoyaltyNumberDescriptor({ mandatory: true, prefix })}
                    value={number}
                    onChange={setNumber}
                    enterKeyHint="done"
                  />
                )}
                {program.code === code && requiresBirthdate && (
                  <Input {...inputBirthDateDescriptor({ mandatory: true })} value={birthDate} onChange={setBirthDate} />
                )}
              </div>
            ),
          }))}
          selected={code}
          onSelect={select}
        />
      </Page>
    </InputForm>
  );
}
