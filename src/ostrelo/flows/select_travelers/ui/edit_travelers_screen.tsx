/*
 * Lets a passenger change who travels and hands the new criteria to whoever opened the sheet. The
 * screen works on a cubit of its own, so the opener's params stay untouched until the sheet closes
 * with a result. A refused selection hides the button until something changes.
 */
import { useState } from 'react';
import { Button } from '#/design_system/widgets/forms/button';
import { Page } from '#/design_system/widgets/navigation/page';
import { i18n } from '#/i18n';
import { useConfirmedLeave } from '#/ostrelo/shared/form/use_confirmed_leave';
import { SearchTripCubit } from '#/ostrelo/shared/search/search_trip_cubit';
import type { SearchTripParams } from '#/ostrelo/shared/search/search_trip_params';
import { useAppearance, useClose, useRouter } from '#/platform/router/view';
import { Provide, scope, useCubit, useScoped } from '#/platform/state-react';
import { startOf } from '../logic/selection';
import { EditTravelersRouter, type TravelersArgs } from '../select_travelers_pages';
import { checkSelection } from './check_selection';
import { TravelersForm } from './travelers_form';

const Search = scope<SearchTripCubit>();

/** Changes who travels while the trains are in view. */
export default function EditTravelersScreen({ params, bikePanelInformations }: TravelersArgs) {
  // The status is given at the start because the form would draw only a loader while it is
  // 'loading'.
  const create = () => new SearchTripCubit(startOf(params), { status: 'shopAskInfoSuccess' });
  return (
    <Provide scope={Search} create={create}>
      <EditTravelers bikePanelInformations={bikePanelInformations} />
    </Provide>
  );
}

function EditTravelers({ bikePanelInformations }: Pick<TravelersArgs, 'bikePanelInformations'>) {
  const router = useRouter();
  const close = useClose(EditTravelersRouter);
  const search = useScoped(Search);
  const { searchParams } = useCubit(search);
  // State keeps the value of the first render. It is taken after startOf, so what that fills in
  // doesn't count as a change by the passenger.
  const [before] = useState(searchParams);
  const [refused, setRefused] = useState<SearchTripParams>();
  useConfirmedLeave(searchParams !== before);
  // Coming back from a page above drops the refusal, even when the params are the same.
  useAppearance((how) => how === 'pop' && setRefused(undefined));

  async function showPrices() {
    // Compared by identity in the footer: new params from any change differ from the refused ones
    // and bring the button back.
    if (await checkSelection(router, searchParams)) close(searchParams);
    else setRefused(searchParams);
  }

  return (
    <Page
      title={i18n('search_update')}
      footer={refused !== searchParams && <Button action={showPrices}>{i18n('selectTravelers_pricesButton')}</Button>}
    >
      <TravelersForm search={search} bikePanelInformations={bikePanelInformations} />
    </Page>
  );
}
