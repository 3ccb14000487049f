/*
 * Shows the traveller's discount cards, loyalty card and guide choice as navigation cards, with
 * the current choices as chips. Pressing a card first goes through `whenValid`, then opens a page
 * by way of the pilot and awaits its answer. A given answer is written to the shared passenger
 * cubit, whose new state redraws the chips. Removing a chip edits the same cubit directly and
 * hands over an undo that restores the value.
 */
import { InputChip } from '#/design_system/widgets/forms/choices/input_chip';
import { NavigationCard } from '#/design_system/widgets/shapes/navigation_card';
import { i18n } from '#/i18n';
import { nameOf } from '#/ostrelo/shared/travelers/traveler_texts';
import { useRouter } from '#/platform/router/view';
import { editPassengerPilot } from '../edit_passenger_pilot';
import { usePassenger } from './passenger';
import { removeWithUndo } from './remove_with_undo';
import css from './additional_options.module.css';

export type AdditionalOptionsProps = {
  /**
   * Goes into `nameOf`, which makes the name shown on the guide page.
   */
  index: number;
  guideEligible: boolean;
  /** Runs what it is given once no field of the form is wrong. */
  whenValid: (go: () => void) => void;
};

/** The traveller's cards, and whom they guide: each has a page of its own. */
export function AdditionalOptions({ index, guideEligible, whenValid }: AdditionalOptionsProps) {
  const router = useRouter();
  // `birthDate` is the one that counts and not the stored field: for somebody new without a card
  // it is undefined, even if a date was entered before.
  const [{ availableDiscountCards, birthDate, options, traveler }, edit] = usePassenger();
  const { discountCards, disabilityGuideInformation: guideOption, loyaltyCard } = traveler;
  const { disabilityGuideGroup: guideGroup, loyaltyCards } = options;

  async function chooseDiscountCards() {
    const args = { availableDiscountCards, birthDate, discountCards };
    const chosen = await editPassengerPilot.showDiscountCardsScreen(router, args);
    // Nothing comes back when the passenger turns back, and the cards must then stay as they are.
    if (!chosen) return;
    edit.change({ discountCards: chosen.discountCards });
    // Each edit builds on the cubit's current state and not on the values of this render, so the
    // date is added to the cards just set. It also recomputes the age where the rank requires one.
    edit.setBirthDate(chosen.birthDate);
  }
  async function chooseLoyaltyCard() {
    const args = { loyaltyCards, selectedCard: loyaltyCard, birthDate };
    const chosen = await editPassengerPilot.selectLoyaltyCard(router, args);
    if (!chosen) return;
    edit.change({ loyaltyCard: chosen.loyaltyCard });
    edit.setBirthDate(chosen.birthDate);
  }
  async function chooseGuide() {
    const args = { guideGroup, guideOption, passengerName: nameOf(traveler, index) };
    const chosen = await editPassengerPilot.selectDisabilityGuide(router, args);
    // The test is on the answer as a whole, since an undefined `guideOption` inside it has to be
    // written too.
    if (chosen) edit.change({ disabilityGuideInformation: chosen.guideOption });
  }

  return (
    <>
      <Option
        title={i18n('passenger_editDiscountCardAndSubscription')}
        chosen={discountCards.map((card) => ({
          label: card.label,
          remove: () => edit.removeDiscountCard(card),
          // Adds the card at the end of the list: with A, B and C, removing A and undoing it gives
          // B, C, A.
          undo: () => edit.addDiscountCard(card),
        }))}
        onPress={() => whenValid(() => void chooseDiscountCards())}
      />
      <Option
        title={i18n('passenger_editLoyaltyProgram')}
        chosen={
          loyaltyCard?.label
            ? [
                {
                  label: loyaltyCard.label,
                  remove: () => edit.change({ loyaltyCard: undefined }),
                  // `loyaltyCard` is the value captured by this render, so the undo still has it
                  // after the state has lost it.
                  undo: () => edit.change({ loyaltyCard }),
                },
              ]
            : []
        }
        onPress={() => whenValid(() => void chooseLoyaltyCard())}
      />
      {guideEligible && !traveler.disabilityInformation && (
        <Option
          title={guideGroup.label}
          chosen={[
            guideOption
              ? {
                  label: guideOption.label,
                  // With the option gone the chip falls back to the label for not guiding, which
                  // has no remove button.
                  remove: () => edit.change({ disabilityGuideInformation: undefined }),
                  undo: () => edit.change({ disabilityGuideInformation: guideOption }),
                }
              : { label: guideGroup.notAGuideLabel },
          ]}
          onPress={() => whenValid(() => void chooseGuide())}
        />
      )}
    </>
  );
}

type OptionProps = {
  title: string;
  /**
   * A chip brings both `remove` and `undo` or neither, so whatever can be removed can also be
   * restored.
   */
  chosen: readonly ({ label: string } & ({ remove: () => void; undo: () => void } | { remove?: never }))[];
  onPress: () => void;
};

/**
 * The label serves as the React key, so the labels within one card have to differ from each other.
 */
const Option = ({ title, chosen, onPress }: OptionProps) => (
  <NavigationCard
    title={title}
    onPress={onPress}
    footer={
      chosen.length > 0 && (
        <div className={css.chosen}>
          {chosen.map((choice) => (
            <InputChip
              key={choice.label}
              on="surface"
              onRemove={choice.remove && (() => removeWithUndo(choice.remove, choice.undo))}
            >
              {choice.label}
            </InputChip>
          ))}
        </div>
      )
    }
  />
);
