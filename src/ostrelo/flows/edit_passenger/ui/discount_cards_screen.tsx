import { useState } from 'react';
import { Button } from '#/design_system/widgets/forms/button';
import { Checkbox } from '#/design_system/widgets/forms/choices/checkbox';
import { InputChip } from '#/design_system/widgets/forms/choices/input_chip';
import { readDate, writeDate } from '#/design_system/widgets/forms/inputs/dates';
import { Input } from '#/design_system/widgets/forms/inputs/input';
import {
  inputBirthDateDescriptor,
  inputDiscountCardNumberDescriptor,
} from '#/design_system/widgets/forms/inputs/input_descriptors';
import { InputForm } from '#/design_system/widgets/forms/inputs/input_form';
import { Page } from '#/design_system/widgets/navigation/page';
import { ExpandedCard } from '#/design_system/widgets/shapes/expanded_card';
import { i18n } from '#/i18n';
import { useConfirmedLeave } from '#/ostrelo/shared/form/use_confirmed_leave';
import { TooltipSheet } from '#/ostrelo/shared/tooltip_sheet';
import { ageOn } from '#/ostrelo/shared/travelers/birth_date';
import { equal } from '#/platform/equality';
import { useClose, useRouter } from '#/platform/router/view';
import type { DiscountCardOption } from '#/sdk_model/itinerary_request/discount_card_group';
import { ItineraryDiscountCard } from '#/sdk_model/itinerary_request/itinerary_passengers';
import { type DiscountCardsArgs, DiscountCardsScreenRoute } from '../edit_passenger_pages';
import css from './discount_cards_screen.module.css';
import { removeWithUndo } from './remove_with_undo';

export default function DiscountCardsScreen({ availableDiscountCards: groups, ...before }: DiscountCardsArgs) {
  const close = useClose(DiscountCardsScreenRoute);
  const dateBefore = before.birthDate ? writeDate(before.birthDate) : '';
  const [cards, setCards] = useState(before.discountCards);
  const [birthDate, setBirthDate] = useState(dateBefore);
  useConfirmedLeave(!equal(cards, before.discountCards) || birthDate !== dateBefore);

  const options = groups.flatMap(({ cardOptions }) => cardOptions);
  const isHeld = ({ code }: DiscountCardOption) => before.discountCards.some((card) => card.code === code);
  const firstOpen = groups.find(({ cardOptions }) => cardOptions.some(isHeld)) ?? groups[0];

  const add = (card: ItineraryDiscountCard) => setCards((cards) => [...cards, card]);
  const remove = ({ code }: ItineraryDiscountCard) => setCards((cards) => cards.filter((card) => card.code !== code));
  const replace = (card: ItineraryDiscountCard) =>
    setCards((cards) => cards.map((other) => (other.code === card.code ? card : other)));

  return (
    <InputForm onSubmit={() => close({ discountCards: cards, birthDate: readDate(birthDate) ?? before.birthDate })}>
      <Page title={i18n('commercialCards_title')} footer={<Button type="submit">{i18n('validate')}</Button>}>
        ...
      </Page>
    </InputForm>
  );
}
