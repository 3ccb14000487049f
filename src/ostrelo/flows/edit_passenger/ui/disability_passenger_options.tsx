/*
 * Edits the open traveller's disability through the shared passenger cubit and keeps no state of
 * its own. One object carries it all: absent means no disability, present means one, with or
 * without a wheelchair. Both checkboxes, the inert wrapper and the wheelchair warning are derived
 * from that object.
 */
import { Checkbox } from '#/design_system/widgets/forms/choices/checkbox';
import { LinkButton } from '#/design_system/widgets/forms/link_button';
import { InfoMessage } from '#/design_system/widgets/shapes/info_message';
import { tryLaunchUrl } from '#/design_system/widgets/utils/try_launch_url';
import { useRouter } from '#/platform/router/view';
import { ItineraryDisabilityInformation } from '#/sdk_model/itinerary_results/traveller_option';
import { usePassenger } from './passenger';
import css from './disability_passenger_options.module.css';

export function DisabilityPassengerOptions() {
  const router = useRouter();
  const [{ options, traveler }, edit] = usePassenger();
  const { disabilityLabel, faq, wheelchairLabel, wheelchairWarningLabel } = options.disabilityOptions;
  const { disabilityInformation: disability } = traveler;

  // Replaces the whole object, so it must not run for a traveller without a disability, or it
  // would create one. That is why the checkbox gets this handler only while disability is set.
  const selectWheelchair = (wheelchair: boolean) =>
    edit.change({ disabilityInformation: new ItineraryDisabilityInformation({ wheelchair }) });

  function selectDisablePassenger(isDisabled: boolean) {
    // Ticking starts without a wheelchair; unticking drops the object, and the wheelchair tick
    // goes with it.
    const disabilityInformation = isDisabled ? new ItineraryDisabilityInformation({ wheelchair: false }) : undefined;
    // The guide information is reset in the same change, whichever way the box went, so a guide
    // picked earlier has to be picked again.
    edit.change({ disabilityInformation, disabilityGuideInformation: undefined });
  }

  return (
    <div className={css.options}>
      <Checkbox checked={!!disability} onChange={selectDisablePassenger}>
        {disabilityLabel}
      </Checkbox>
      <div inert={!disability}>
        <Checkbox checked={!!disability?.wheelchair} onChange={disability && selectWheelchair}>
          {wheelchairLabel}
        </Checkbox>
      </div>
      {disability?.wheelchair && <InfoMessage type="warning">{wheelchairWarningLabel}</InfoMessage>}
      <LinkButton external spoken={faq.semanticsTitle} action={() => void tryLaunchUrl(faq.url, router)}>
        {faq.title}
      </LinkButton>
    </div>
  );
}
