import type { ReactNode } from 'react';
import type { DateMode, TravelDates } from '#/design_system/widgets/forms/pickers/travel_hours';
import { OdButtons, type Side } from '#/design_system/widgets/navigation/search/od_search';
import { DateSearch } from '#/design_system/widgets/navigation/search/search_criteria';
import { DateSelectionRoute, DateSelectionRouter } from '#/ostrelo/pages';
import type { SearchTripParams } from '#/ostrelo/shared/search/search_trip_params';
import { useRouter } from '#/platform/router/view';
import css from './search_form.module.css';

type Props = {
  params: SearchTripParams;
  /** Opens the search for a place. */
  onPlacePress: (side: Side) => void;
  onSwap: () => void;
  /** When to travel, and the filters. */
  children: ReactNode;
};

/** The criteria of a search, for the top of its results. Once the way there is chosen, the places stay. */
export function SearchForm({ params, onPlacePress, onSwap, children }: Props) {
  const { origin, destination, selectedOutward } = params;
  return (
    <div className={css.form}>
      <OdButtons
        origin={origin?.place.label}
        destination={destination?.place.label}
        onPress={selectedOutward ? undefined : onPlacePress}
        onSwap={selectedOutward ? undefined : onSwap}
      />
      {children}
    </div>
  );
}

/** The days of the journey. Once the way there is chosen, only the way back can be moved. */
export function SearchDates({
  params,
  onChange,
}: {
  params: SearchTripParams;
  onChange: (dates: TravelDates) => void;
}) {
  const router = useRouter();
  const { outwardDateTime: outward, inwardDateTime: inward, selectedOutward } = params;

  async function choose(mode: DateMode) {
    const dates = { outward, inward: mode === 'inward' ? (inward ?? outward) : inward };
    const chosen = await router.push(
      DateSelectionRouter(DateSelectionRoute({ dates, mode, isInwardDismissible: true })),
    );
    if (chosen) onChange(chosen);
  }

  async function chooseInward() {
    const options = { dates: { outward: inward! }, legs: 'inward', firstDate: outward } as const;
    const chosen = await router.push(DateSelectionRouter(DateSelectionRoute(options)));
    if (chosen) onChange({ outward, inward: chosen.outward });
  }

  return selectedOutward ? (
    <DateSearch outward={outward} inward={inward} onInward={() => void chooseInward()} />
  ) : (
    <DateSearch
      outward={outward}
      onOutward={() => void choose('outward')}
      inward={inward}
      onInward={() => void choose('inward')}
      onRemoveInward={() => onChange({ outward })}
    />
  );
}
