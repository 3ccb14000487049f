/*
 * Turns the door-to-door filters of a search into the data of three chips. Each list goes through
 * `chipOf`, which counts the checked choices and lets a callback word the text for screen readers.
 */
import { i18n } from '#/i18n';
import type { SearchTripParams } from './search_trip_params';

export interface FilterChipData {
  /** Of what is chosen, if it is one thing. */
  readonly label?: string | undefined;
  readonly count: number;
  readonly semanticsLabel: string;
}

/** How the chips of the filters from door to door tell what is chosen behind them. */
export function doorToDoorChips({ shortItineraryFilters: filters }: SearchTripParams) {
  return {
    transportModes: chipOf(filters.includibleTransportTypes, (count, mode) => {
      // A mode is named only when exactly one is checked: 2 gives the text for several, 1 the text
      // with the name, 0 the default.
      if (count > 1) return i18n('transport_mode_filter_chip_multiple_selected_srLabel', count);
      return count
        ? i18n('transport_mode_filter_chip_one_selected_srLabel', mode)
        : i18n('transport_mode_filter_chip_default_srLabel');
    }),
    excludedConnections: chipOf(filters.excludableConnections, (count, connection) =>
      i18n('searchFilters_excludeConnectionsChip_semantics', count, connection),
    ),
    excludedLines: chipOf(
      filters.excludableLineCategories.flatMap(({ excludableLines }) => excludableLines),
      (count, line) => i18n('searchFilters_excludeLineChip_semantics', count, line),
    ),
  };
}

function chipOf(
  choices: readonly { readonly isChecked: boolean; readonly label: string }[],
  speak: (count: number, label: string) => string,
): FilterChipData {
  const chosen = choices.filter(({ isChecked }) => isChecked);
  // Two checked choices have no single name, so `label` is undefined then, just as for none, and
  // the chip has to rely on `count`.
  const label = chosen.length === 1 ? chosen[0]!.label : undefined;
  return { label, count: chosen.length, semanticsLabel: speak(chosen.length, label ?? '') };
}
