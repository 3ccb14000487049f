/*
 * Shows the ordinary fields for the open traveller; the age and birth date sections and the
 * additional options appear only under their own conditions. The traveller is read from the cubit,
 * but the birth date field also keeps its raw text, and passes a date on only once that text is
 * one.
 */
import { useState } from 'react';
import { readDate, writeDate } from '#/design_system/widgets/forms/inputs/dates';
import { isBirthDate } from '#/design_system/widgets/forms/inputs/form_input_validation';
import { Input } from '#/design_system/widgets/forms/inputs/input';
import { inputBirthDateDescriptor } from '#/design_system/widgets/forms/inputs/input_descriptors';
import type { EditTravelerArgs } from '../edit_passenger_pages';
import { AdditionalOptions, type AdditionalOptionsProps } from './additional_options';
import { AgeSection } from './age_section';
import { DisabilityPassengerOptions } from './disability_passenger_options';
import { usePassenger } from './passenger';

/**
 * Everything but isBirthDateRequired goes on to AdditionalOptions, including the whenValid that
 * EditHumanForm hands in.
 */
type Props = Pick<EditTravelerArgs, 'isBirthDateRequired'> & AdditionalOptionsProps;

export function StandardForm({ isBirthDateRequired = false, ...options }: Props) {
  const [{ isAgeRankShown, traveler }] = usePassenger();
  return (
    <>
      {isAgeRankShown && <AgeSection />}
      {isBirthDateRequired && <BirthDate />}
      <DisabilityPassengerOptions />
      {!traveler.withoutSeatAssignment && <AdditionalOptions {...options} />}
    </>
  );
}

function BirthDate() {
  const [{ birthDate }, edit] = usePassenger();
  // Half-typed text has no date to stand for it, so it can't live in the cubit. The cubit's date
  // only seeds the field; a later change of it doesn't rewrite the text.
  const [text, setText] = useState(birthDate ? writeDate(birthDate) : '');

  function type(text: string) {
    setText(text);
    // While the text is unfinished the cubit isn't called and keeps the date it had.
    if (isBirthDate(text)) edit.setBirthDate(readDate(text));
  }

  return <Input {...inputBirthDateDescriptor({ mandatory: true })} value={text} onChange={type} enterKeyHint="done" />;
}
