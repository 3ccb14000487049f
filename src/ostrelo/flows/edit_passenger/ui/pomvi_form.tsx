/*
 * Draws the staff fare form from what the offer allows and what has been chosen. It keeps no
 * state: a pick goes to the passenger cubit and comes back as new props or a new passenger. The
 * role decides which fares are listed and, together with the claim and the ownership, which extra
 * blocks appear.
 */
import { RadioGroup } from '#/design_system/widgets/forms/choices/radio_group';
import { Input } from '#/design_system/widgets/forms/inputs/input';
import { inputPromoCodeDescriptor } from '#/design_system/widgets/forms/inputs/input_descriptors';
import { i18n } from '#/i18n';
import { Dpr } from '#/ostrelo/shared/dpr';
import type {
  PomviDiscountCodeSection,
  PomviSelectedOptions,
  PomviTravelerOptions,
} from '#/sdk_model/itinerary_request/staff_travel_options';
import { AgeSection } from './age_section';
import { DisabilityPassengerOptions } from './disability_passenger_options';
import { usePassenger } from './passenger';
import css from './pomvi_form.module.css';

/**
 * The owner of the account sees neither the age section nor the choice of role, but does see the
 * Dpr block when the role is AGENT.
 */
type Props = { offer: PomviTravelerOptions; chosen: PomviSelectedOptions; isOwner: boolean };

/** The fares of railway staff: for the user, or for somebody whom they take along. */
export function PomviForm({ offer, chosen, isOwner }: Props) {
  const [passenger, edit] = usePassenger();
  const { agentOptions, minAge, titleLabel, titleForAThirdLabel } = offer;
  // Picking a fare also clears the promo code. Its field shows only for an AGENT with the claim
  // WITHRESERVATIONFEE, so a code kept across a change of fare could stay on the traveller with no
  // field to show it.
  const { claim, role } = chosen;
  return (
    <>
      {!isOwner && passenger.isAgeRankShown && <AgeSection minAge={minAge} />}
      <DisabilityPassengerOptions />
      {!isOwner && (
        <section className={css.section}>
          <h2>{titleForAThirdLabel}</h2>
          <Role offer={offer} chosen={chosen} />
        </section>
      )}
      <section className={css.section}>
        <h2>{titleLabel}</h2>
        <RadioGroup
          look="cards"
          label={titleLabel}
          options={passenger.pomviFaresOf(role)}
          selected={claim}
          onSelect={(claim) => edit.change({ pomviOptions: chosen.rebuild({ claim }), promoCode: undefined })}
        />
      </section>
      {role === 'AGENT' && claim === 'WITHRESERVATIONFEE' && (
        <AdvantageCode section={agentOptions.discountCodeSection} />
      )}
      {role === 'AGENT' && isOwner && <Dpr info={agentOptions.dprInfo} />}
    </>
  );
}

/** Whether they work for the railway themselves; then it wants to know them. */
function Role({ offer, chosen }: Pick<Props, 'offer' | 'chosen'>) {
  const [, edit] = usePassenger();
  // No id is shown as "", and an emptied field is stored as undefined, so an empty string isn't
  // written to the options.
  const { role, secondaryAgentId = '' } = chosen;
  // The id field exists only under the AGENT option and only while that role is selected, so a
  // recipient isn't held up by a mandatory field. Any code other than AGENT is passed on as
  // RECIPIENT.
  return (
    <RadioGroup
      look="cards"
      label={offer.titleForAThirdLabel}
      options={offer.passengerTypeOptions.map(({ code, label, subLabel }) => ({
        value: code,
        label,
        content: code === 'AGENT' && role === 'AGENT' && (
          <div className={css.agent}>
            {subLabel && <p>{subLabel}</p>}
            <Input
              label={i18n('pomvi_agentIdLabel')}
              mandatory
              maxLength={8}
              autoCapitalize="characters"
              validate={judgeAgentId}
              value={secondaryAgentId}
              onChange={(id) => edit.change({ pomviOptions: chosen.rebuild({ secondaryAgentId: id || undefined }) })}
            />
          </div>
        ),
      }))}
      selected={role}
      onSelect={(code) => edit.selectPomviType(code === 'AGENT' ? 'AGENT' : 'RECIPIENT')}
    />
  );
}

/**
 * Returns the error to show, or undefined when the id is well formed.
 */
function judgeAgentId(id: string): string | undefined {
  // Comes first because an empty id would fail the pattern as well and get the less fitting
  // message.
  if (!id) return i18n('pomvi_agentIdEmptyError');
  // Seven digits and one letter of either case, eight characters like the field's maxLength:
  // 1234567A and 1234567a pass, 123456A and 12345678 don't.
  return /^\d{7}[a-zA-Z]$/.test(id) ? undefined : i18n('pomvi_agentIdInvalidError');
}

/**
 * The code is kept on the traveller, where undefined stands for none; the field shows that as an
 * empty text.
 */
function AdvantageCode({ section }: { section: PomviDiscountCodeSection }) {
  const { allowedLengths, invalidLabel, label } = section;
  const [{ traveler }, edit] = usePassenger();
  // Takes the ends of the list as bounds, so it relies on ascending order: [6, 8] gives a minimum
  // of 6 and a maximum of 8. An empty list gives 0 and Infinity, which is no limit.
  const lengths = { minLength: allowedLengths[0] ?? 0, maxLength: allowedLengths.at(-1) ?? Infinity };
  return (
    <Input
      {...inputPromoCodeDescriptor(label, invalidLabel, lengths)}
      value={traveler.promoCode ?? ''}
      onChange={(code) => edit.change({ promoCode: code || undefined })}
    />
  );
}
