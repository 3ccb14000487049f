/*
 * Shows a switch for each entry of `vendors` and closes with the ids that are on. The choice lives
 * in the state of the page until it is saved, so leaving in another way changes nothing for the
 * caller.
 */
import { useState } from 'react';
import { Button } from '#/design_system/widgets/forms/button';
import { ButtonsGroup } from '#/design_system/widgets/forms/buttons_group';
import { Toggle } from '#/design_system/widgets/forms/choices/toggle';
import { Page } from '#/design_system/widgets/navigation/page';
import { i18n } from '#/i18n';
import { useClose } from '#/platform/router/view';
import { ConsentPreferences as Self } from './consent_pages';
import { type Vendor, vendors } from './vendors';

/** Who may learn of the passenger, one by one. */
export default function ConsentPreferences({ consentedVendors }: { consentedVendors: readonly string[] }) {
  const close = useClose(Self);
  // The list passed in is only the starting point, and each switch replaces it with a new array.
  // From ['google'], switching that vendor off gives [], which is still an answer when saved.
  const [agreed, setAgreed] = useState(consentedVendors);

  return (
    <Page
      title={i18n('consentNotice_preferences')}
      footer={
        <ButtonsGroup expand>
          <Button action={() => close(agreed)}>{i18n('save')}</Button>
        </ButtonsGroup>
      }
    >
      {(Object.keys(vendors) as Vendor[]).map((vendor) => (
        <Toggle
          key={vendor}
          checked={agreed.includes(vendors[vendor])}
          onChange={(isAgreed) =>
            setAgreed(isAgreed ? [...agreed, vendors[vendor]] : agreed.filter((other) => other !== vendors[vendor]))
          }
        >
          {i18n(`consentVendor_${vendor}`)}
        </Toggle>
      ))}
    </Page>
  );
}
