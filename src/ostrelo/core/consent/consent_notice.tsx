import { packageText } from '#/bridges/package_texts';
import { Button } from '#/design_system/widgets/forms/button';
import { ButtonsGroup } from '#/design_system/widgets/forms/buttons_group';
import { Page } from '#/design_system/widgets/navigation/page';
import { useClose, useRouter } from '#/platform/router/view';
import { ConsentNotice as Self, ConsentPreferences } from './consent_pages';
import texts from './consent_texts.json';
import { vendors } from './vendors';

const text = packageText(texts);

/** Refusing takes no more than agreeing. */
export default function ConsentNotice() {
  const router = useRouter();
  const close = useClose(Self);

  async function choose() {
    const answer = await router.push(ConsentPreferences({ consentedVendors: [] }));
    if (answer) close(answer);
  }

  return (
    <Page
      title={text('title')}
      footer={
        <ButtonsGroup expand>
          <Button action={() => close(Object.values(vendors))}>{text('acceptAll')}</Button>
          <Button action={() => close([])}>{text('refuseAll')}</Button>
          <Button kind="secondary" action={() => void choose()}>
            {text('choose')}
          </Button>
        </ButtonsGroup>
      }
    >
      <p>{text('explanation')}</p>
    </Page>
  );
}
