import { Civility } from '#/sdk_model/common/money_and_periods';
import { model, optional, text } from '#/sdk_model/model';

/** The fields of whoever holds a card. */
export const cardHolder = () => ({
  address: optional(text),
  city: optional(text),
  civility: Civility,
  complementAddress: optional(text),
  country: optional(text),
  email: optional(text),
  firstName: text,
  lastName: text,
  zipCode: optional(text),
});

/** Holder sent when buying a card from the catalogue. */
export class CardHolderInfos extends model('CardHolderInfos', cardHolder) {}
