import { Button } from '#/design_system/widgets/forms/button';
import { Page } from '#/design_system/widgets/navigation/page';
import { i18n } from '#/i18n';
import { autocompletePilot } from '#/ostrelo/flows/autocomplete/autocomplete_pilot';
import { shopPilot } from '#/ostrelo/flows/shop/shop_pilot';
import { useRouter } from '#/platform/router/view';

export default function HomeScreen() {
  const router = useRouter();

  async function search() {
    const wish = await autocompletePilot.chooseJourney(router);
    if (wish) shopPilot.showResults(router, wish);
  }

  return (
    <Page title={i18n('navigation_home')}>
      <Button action={() => void search()}>{i18n('odSearch_destination_hint_SrLabel')}</Button>
    </Page>
  );
}
