import { useState } from 'react';
import { Button } from '#/design_system/widgets/forms/button';
import { Input } from '#/design_system/widgets/forms/inputs/input';
import { InputForm } from '#/design_system/widgets/forms/inputs/input_form';
import { Page } from '#/design_system/widgets/navigation/page';
import { i18n } from '#/i18n';
import { useClose } from '#/platform/router/view';
import { Provide, scope, useCubit, useScoped } from '#/platform/state-react';
import type { HighlightedPlace } from '#/sdk_model/places/places';
import { AutocompleteRouter } from '../autocomplete_pages';
import { PlacesCubit } from '../logic/places_cubit';
import css from './search_od_screen.module.css';

const Places = scope<PlacesCubit>();

export default function SearchOdScreen() {
  const close = useClose(AutocompleteRouter);
  const [origin, setOrigin] = useState<HighlightedPlace>();
  const [destination, setDestination] = useState<HighlightedPlace>();
  const [day, setDay] = useState(() => Temporal.Now.plainDateISO().toString());

  function search() {
    if (!origin || !destination) return;
    const now = Temporal.Now.zonedDateTimeISO();
    const start = Temporal.PlainDate.from(day).toZonedDateTime(now.timeZoneId);
    close({ origin, destination, outward: Temporal.ZonedDateTime.compare(start, now) < 0 ? now : start });
  }

  return (
    <Page title={i18n('odSearch_destination_hint_SrLabel')}>
      <InputForm onSubmit={search}>
        <PlaceField
          label={i18n('departure_label')}
          problem={i18n('odSearch_origin_error')}
          place={origin}
          onChoose={setOrigin}
        />
        <PlaceField
          label={i18n('arrival_label')}
          problem={i18n('odSearch_destination_error')}
          place={destination}
          onChoose={setDestination}
        />
        <label className={css.day}>
          {i18n('date')}
          <input type="date" value={day} required onChange={(event) => setDay(event.target.value)} />
        </label>
        <Button type="submit">{i18n('search_results_title')}</Button>
      </InputForm>
    </Page>
  );
}

type FieldProps = {
  label: string;
  /** Said when no place was chosen. */
  problem: string;
  place: HighlightedPlace | undefined;
  onChoose: (place: HighlightedPlace | undefined) => void;
};

function PlaceField(props: FieldProps) {
  return (
    <Provide scope={Places} create={() => new PlacesCubit()}>
      <PlaceSearch {...props} />
    </Provide>
  );
}

function PlaceSearch({ label, problem, place, onChoose }: FieldProps) {
  const places = useScoped(Places);
  const state = useCubit(places);
  const [term, setTerm] = useState('');
  const found = state.kind === 'found' && !place ? state.places : [];

  return (
    <div>
      <Input
        label={label}
        value={place?.label ?? term}
        validate={() => (place ? undefined : problem)}
        onChange={(value) => {
          onChoose(undefined);
          setTerm(value);
          void places.search(value);
        }}
      />
      <ul className={css.places}>
        {found.map((each) => (
          <li key={each.id}>
            <button type="button" onClick={() => onChoose(each)}>
              {each.label}
            </button>
          </li>
        ))}
      </ul>
      {state.kind === 'failure' && <p role="alert">{i18n('connectivityError')}</p>}
    </div>
  );
}
