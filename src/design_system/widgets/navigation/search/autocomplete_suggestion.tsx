import type { ReactNode } from 'react';
import { Spoken } from '#/design_system/widgets/components/spoken';
import { findIcon } from '#/design_system/widgets/icons/catalogue';
import { Icon } from '#/design_system/widgets/icons/icon';
import { TransportIcon } from '#/design_system/widgets/journeys/transport_icon';
import { i18n } from '#/i18n';
import type { ShortItineraryIcon } from '#/sdk_model/itinerary_results/short_itinerary_icon';
import type { HighlightedPlace, RecentSearchPlace } from '#/sdk_model/places/places';
import css from './autocomplete_suggestion.module.css';

type Props<P> = {
  place: P;
  /** Its place in the list, from 1, and how many there are. */
  position: number;
  total: number;
  onPress: () => void;
};

/** A place that was searched before. */
export const AutocompleteSuggestion = ({ position, total, ...row }: Props<RecentSearchPlace>) => (
  <PlaceRow {...row} spoken={i18n('accessibility_recentSearches_position', position, total)}>
    {row.place.label}
  </PlaceRow>
);

/** A place that fits what is typed. */
export const AutocompleteResult = ({ position, total, ...row }: Props<HighlightedPlace>) => {
  const { label, description, distance } = row.place;
  return (
    <PlaceRow {...row} spoken={i18n('accessibility_result_position', position, total)}>
      <span className={css.place}>
        <span>
          {label} {description && <small>({description})</small>}
        </span>
        {distance && (
          <small>
            <Spoken as={`${i18n('distance')} ${distance}`}>{distance}</Spoken>
          </small>
        )}
      </span>
    </PlaceRow>
  );
};

type RowProps = {
  place: RecentSearchPlace | HighlightedPlace;
  /** Says where in the list it stands. */
  spoken: string;
  onPress: () => void;
  children: ReactNode;
};

const PlaceRow = ({ place: { type, linesIcons }, spoken, onPress, children }: RowProps) => (
  <button type="button" className={css.suggestion} onClick={onPress}>
    <Icon name={findIcon(type.iconId) ?? 'Mobility/station'} />
    <span className={css.text}>
      <small>
        <Spoken as={`${spoken}, ${type.label},`}>{type.label}</Spoken>
      </small>
      {children}
      <AutocompleteResultLines lines={linesIcons} />
    </span>
  </button>
);

/** As many of the lines as fit, and a sign that there are more. */
export const AutocompleteResultLines = ({ lines }: { lines: readonly ShortItineraryIcon[] }) =>
  lines.length > 0 && (
    <span className={css.lines}>
      <span className={css.label}>{i18n('connections')}</span>
      {lines.map((icon, index) => (
        <span key={index} className={css.line}>
          <TransportIcon icon={icon} />
        </span>
      ))}
    </span>
  );
