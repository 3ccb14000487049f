/*
 * Turns an account's personal data into a cart buyer, with undefined where the account has nothing
 * to offer.
 */
import { writeDate } from '#/design_system/widgets/forms/inputs/dates';
import { i18n } from '#/i18n';
import type { Account } from '#/sdk_model/account/account';
import { CartBuyer } from '#/sdk_model/cart/cart_buyer';
import { Civility } from '#/sdk_model/common/money_and_periods';

/** Whoever is signed in, as the buyer that a form begins with. */
export function toBuyer({ personalData }: Account): CartBuyer {
  const { address, birthDateTime, email, firstname, lastname, phone } = personalData;
  // A civility outside the known members, such as OTHER, becomes undefined instead of reaching the
  // buyer.
  const civility = Civility.members.find((member) => member === personalData.civility);
  // The birth label needs a civility for its wording and falls back to MISTER, while the buyer's
  // own civility stays undefined.
  return new CartBuyer({
    address: address?.toBuyerAddress(),
    civility,
    dateOfBirthLabel: birthDateTime && i18n('birthOn', civility ?? 'MISTER', writeDate(birthDateTime.toPlainDate())),
    email,
    firstName: firstname,
    isDateOfBirthMandatory: true,
    isPhoneDisplayed: true,
    isPhoneNumberMandatory: true,
    lastName: lastname,
    phoneNumber: phone,
  });
}
