/*
 * Shows the fields that a discount card asks for: its number, the holder's birth date, both or
 * neither. The texts live with the caller, come in as props and go back through the callbacks.
 * Outside, the number carries its prefix; in the field it does not, so it is cut off for display
 * and put back on each edit.
 */
import { readDate } from '#/design_system/widgets/forms/inputs/dates';
import { Input } from '#/design_system/widgets/forms/inputs/input';
import {
  inputBirthDateDescriptor,
  inputDiscountCardNumberDescriptor,
} from '#/design_system/widgets/forms/inputs/input_descriptors';
import { i18n } from '#/i18n';
import { TooltipSheet } from '#/ostrelo/shared/tooltip_sheet';
import { ageOn } from '#/ostrelo/shared/travelers/birth_date';
import { useRouter } from '#/platform/router/view';
import type { DiscountCardOption } from '#/sdk_model/itinerary_request/discount_card_group';
import css from './discount_card_input.module.css';

type Props = {
  option: DiscountCardOption;
  /** With its prefix. */
  number: string;
  /**
   * With the prefix "29", typing 123 reports "29123". An emptied field reports "" and not the bare
   * prefix, because a birth date that is mandatory only with a card number tests number !== "".
   */
  onNumberChange: (number: string) => void;
  /**
   * The text of the field, which may be unfinished, and not a date.
   */
  birthDate: string;
  onBirthDateChange: (birthDate: string) => void;
};

/** What has to be known of a discount card. */
export function DiscountCardInput({ option, number, onNumberChange, birthDate, onBirthDateChange }: Props) {
  const router = useRouter();
  // A missing prefix becomes "", which any number starts with and which cuts nothing off.
  const { editableInfos: infos, maxAge, minAge, prefix = '', type } = option;
  const { cardNumber, birthDate: birth } = infos ?? {};

  function judgeAge(text: string): string | undefined {
    // Needs text that readDate can turn into a date; the assertion only quiets the type checker.
    const age = ageOn(Temporal.Now.plainDateISO(), readDate(text)!);
    // Both bounds are included: with minAge 12 and maxAge 27, someone aged 12 or 27 today passes,
    // and 28 gives the error.
    const mayHold = age >= minAge && age <= maxAge;
    return mayHold ? undefined : i18n('formInput_contactInformation_birthDateMismatchWithAgeRank_error');
  }

  return (
    <div className={css.fields}>
      {cardNumber && (
        <Input
          {...inputDiscountCardNumberDescriptor({
            label: cardNumber.label,
            mandatory: cardNumber.mandatoryForSearch,
            invalidLabel: cardNumber.invalidLabel,
            length: cardNumber.length,
            mustCheckLuhn: cardNumber.mustCheckLuhn ?? true,
            cardType: type,
            prefix,
          })}
          value={number.startsWith(prefix) ? number.slice(prefix.length) : number}
          onChange={(text) => onNumberChange(text && prefix + text)}
          onInfo={cardNumber.toolTip && (() => void router.push(TooltipSheet(cardNumber.toolTip!)))}
          enterKeyHint={birth ? 'next' : 'done'}
        />
      )}
      {birth && (
        <Input
          {...inputBirthDateDescriptor({
            mandatory: birth.mandatoryForSearch || (birth.mandatoryIfCardNumberFilled && number !== ''),
            additionalChecks: [judgeAge],
          })}
          value={birthDate}
          onChange={onBirthDateChange}
          enterKeyHint="done"
        />
      )}
    </div>
  );
}
