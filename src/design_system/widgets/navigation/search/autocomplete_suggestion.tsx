import { Spoken } from '#/design_system/widgets/components/spoken';
import { findIcon } from '#/design_system/widgets/icons/catalogue';
import { Icon } from '#/design_system/widgets/icons/icon';
import { TransportIcon } from '#/design_system/widgets/journeys/transport_icon';
import { i18n } from '#/i18n';
import type { ShortItineraryIcon } from '#/sdk_model/itinerary_results/short_itinerary_icon';
import type { RecentSearchPlace } from '#/sdk_model/places/places';
import css from './autocomplete_suggestion.module.css';

type Props = {
  place: RecentSearchPlace;
  /** Its place in the list, from 1, and how many there are. */
  position: number;
  total: number;
  onPress: () => void;
};

/** A place that was searched before. */
export const AutocompleteSuggestion = ({ place, position, total, onPress }: Props) => (
  <button type="button" className={css.suggestion} onClick={onPress}>
    <Icon name={findIcon(place.type.iconId) ?? 'Mobility/station'} />
    <span className={css.text}>
      <small>
        <Spoken
          as={`${i18n('accessibility_recentSearches_position', String(position), String(total))}\n${place.type.label}`}
        >
          {place.type.label}
        </Spoken>
      </small>
      {place.label}
      <AutocompleteResultLines lines={place.linesIcons} />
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
