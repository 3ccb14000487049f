/*
 * Lets the user tick a passenger's discount cards in groups of options and fill in the details
 * that some of them need. The cards list is the one record of what is held: chips, checkboxes and
 * used groups are all looked up in it by code. Edits stay in this page until the form is
 * submitted, which closes it with the cards and the birth date. That date is a single text shared
 * by the inputs of all cards.
 */
import { useState } from 'react';
import { Button } from '#/design_system/widgets/forms/button';
import { Checkbox } from '#/design_system/widgets/forms/choices/checkbox';
import { InputChip } from '#/design_system/widgets/forms/choices/input_chip';
import { readDate, writeDate } from '#/design_system/widgets/forms/inputs/dates';
import { InputForm } from '#/design_system/widgets/forms/inputs/input_form';
import { Page } from '#/design_system/widgets/navigation/page';
import { ExpandedCard } from '#/design_system/widgets/shapes/expanded_card';
import { i18n } from '#/i18n';
import { useConfirmedLeave } from '#/ostrelo/shared/form/use_confirmed_leave';
import { equal } from '#/platform/equality';
import { useClose } from '#/platform/router/view';
import type { DiscountCardGroup, DiscountCardOption } from '#/sdk_model/itinerary_request/discount_card_group';
import { ItineraryDiscountCard } from '#/sdk_model/itinerary_request/itinerary_passengers';
import { type DiscountCardsArgs, DiscountCardsScreenRoute } from '../edit_passenger_pages';
import { DiscountCardInput } from './discount_card_input';
import { removeWithUndo } from './remove_with_undo';
import css from './discount_cards_screen.module.css';

/**
 * Everything except the groups is gathered in before: it seeds the state and is what later edits
 * are compared with.
 */
export default function DiscountCardsScreen({ availableDiscountCards: groups, ...before }: DiscountCardsArgs) {
  const close = useClose(DiscountCardsScreenRoute);
  // Written as text because the field edits text; no birth date gives "", the same as an empty
  // field, so an untouched field doesn't count as a change.
  const dateBefore = before.birthDate ? writeDate(before.birthDate) : '';
  const [cards, setCards] = useState(before.discountCards);
  // Turned into a date only on submit. If readDate yields none, the page closes with the earlier
  // birth date, so emptying the field doesn't erase a known one.
  const [birthDate, setBirthDate] = useState(dateBefore);
  // Each edit makes a new cards array, so a comparison by reference would still report a change
  // after everything had been put back.
  useConfirmedLeave(!equal(cards, before.discountCards) || birthDate !== dateBefore);

  // Gives the held card for an option, or undefined if it isn't held.
  const cardOf = ({ code }: DiscountCardOption) => cards.find((card) => card.code === code);
  const isUsed = ({ cardOptions }: DiscountCardGroup) => cardOptions.some(cardOf);
  // Worked out on the first render only: groups with a held card start open, or just the first
  // group if no card is held. With no groups at all, slice gives an empty list.
  const [open, setOpen] = useState(() => (groups.some(isUsed) ? groups.filter(isUsed) : groups.slice(0, 1)));
  /** A wrong field must be in sight. */
  const openUsed = () => setOpen((open) => groups.filter((group) => open.includes(group) || isUsed(group)));

  // Works on the current list and not on the one of this render, since an undo from the snackbar
  // can run after further edits. The card goes to the end of the list, wherever it was before.
  const add = (card: ItineraryDiscountCard) => setCards((cards) => [...cards, card]);
  // Goes by code, so it finds the card even after typing a number has replaced the object.
  const remove = ({ code }: DiscountCardOption) => setCards((cards) => cards.filter((card) => card.code !== code));

  return (
    <InputForm onSubmit={() => close({ discountCards: cards, birthDate: readDate(birthDate) ?? before.birthDate })}>
      <Page
        title={i18n('commercialCards_title')}
        footer={
          <Button type="submit" action={openUsed}>
            {i18n('validate')}
          </Button>
        }
      >
        <ul className={css.chosen}>
          {groups.flatMap(({ cardOptions }) =>
            cardOptions.map((option) => {
              // Options that aren't held get a chip too, with data-shown false and no onRemove.
              // For a held one, this object is what the undo adds back, so its number returns with
              // it.
              const card = cardOf(option);
              return (
                <li key={option.code} data-shown={card !== undefined}>
                  <InputChip
                    spoken={option.semanticLabel}
                    onRemove={
                      card &&
                      (() =>
                        removeWithUndo(
                          () => remove(option),
                          () => add(card),
                        ))
                    }
                  >
                    {option.label}
                  </InputChip>
                </li>
              );
            }),
          )}
        </ul>
        <div className={css.groups}>
          {groups.map((group) => (
            <ExpandedCard
              key={group.label}
              title={group.label}
              isOpen={open.includes(group)}
              onToggle={(isOpen) => setOpen(isOpen ? [...open, group] : open.filter((other) => other !== group))}
            >
              {group.cardOptions.map((option) => {
                const { code, editableInfos, label, semanticLabel } = option;
                // A new number replaces exactly this object in the list and leaves the others in
                // place. A freshly ticked card has only a code and a label, and its input appears
                // only if the option has editableInfos.
                const card = cardOf(option);
                return (
                  <Checkbox
                    key={code}
                    row
                    spoken={semanticLabel}
                    checked={card !== undefined}
                    onChange={(isHeld) => (isHeld ? add(new ItineraryDiscountCard({ code, label })) : remove(option))}
                    content={
                      editableInfos &&
                      card && (
                        <DiscountCardInput
                          option={option}
                          number={card.number ?? ''}
                          onNumberChange={(number) =>
                            setCards(cards.map((other) => (other === card ? card.rebuild({ number }) : other)))
                          }
                          birthDate={birthDate}
                          onBirthDateChange={setBirthDate}
                        />
                      )
                    }
                  >
                    {label}
                  </Checkbox>
                );
              })}
            </ExpandedCard>
          ))}
        </div>
      </Page>
    </InputForm>
  );
}
