/*
 * Gathers the codes of the travellers and the one of the search itself into a single row of chips
 * below the card that leads to adding more. Each chip carries its own way to be removed, because
 * the two kinds are stored in different places.
 */
import { InputChip } from '#/design_system/widgets/forms/choices/input_chip';
import { NavigationCard } from '#/design_system/widgets/shapes/navigation_card';
import { i18n } from '#/i18n';
import { nameOf } from '#/ostrelo/shared/travelers/traveler_texts';
import { useRouter } from '#/platform/router/view';
import { fceCodeOf, replaceTraveler } from '../logic/selection';
import { selectTravelersPilot } from '../select_travelers_pilot';
import type { SectionProps } from './section';
import css from './promo_codes.module.css';

/** The codes that go along with the search. */
export function PromoCodes({ search, params, options }: SectionProps) {
  const router = useRouter();
  const { label, subLabel } = options.discountCodeSection;
  const fceCode = fceCodeOf(params);
  // Travellers without a code give no chip but still count for the index: if only the third has
  // one, it is named with index 2, as in the list of travellers.
  const codes = params.selectedTravelers.flatMap((traveler, index) =>
    traveler.promoCode
      ? {
          text: `${nameOf(traveler, index)} : ${traveler.promoCode}`,
          // Only the code is cleared, on a copy; the traveller stays in the search.
          remove: () => search.change(replaceTraveler(params, traveler, traveler.rebuild({ promoCode: undefined }))),
        }
      : [],
  );
  if (fceCode) {
    codes.push({
      text: fceCode,
      // Both go together, since clearing the code alone would leave the account's setting on.
      remove: () => search.change({ fceCode: undefined, accountFceCodeEnabled: false }),
    });
  }

  // Without codes the footer is false, so no empty row is drawn.
  return (
    <>
      <h2>{i18n('codes')}</h2>
      <NavigationCard
        leads="new"
        title={label}
        subtitles={[subLabel]}
        onPress={() => selectTravelersPilot.showAddPromoCodesScreen(router)}
        footer={
          codes.length > 0 && (
            <div className={css.codes}>
              {codes.map(({ text, remove }) => (
                <InputChip key={text} on="surface" onRemove={remove}>
                  {text}
                </InputChip>
              ))}
            </div>
          )
        }
      />
    </>
  );
}
