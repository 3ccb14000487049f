/*
 * Draws a titled, scrolling row of chips, each telling one criterion of a search and whether it is
 * set. Some chips read the search's parameters, while those for journeys from door to door get
 * their count and label ready-made and share one counting chip. The row disappears with its title
 * when its children are all null or false. No chip keeps state: a press calls the handler, and the
 * new look comes with the next props.
 */
import { Children, type ReactNode } from 'react';
import { Chip } from '#/design_system/widgets/forms/choices/chip';
import { ScrollRow } from '#/design_system/widgets/navigation/scroll_row';
import { i18n } from '#/i18n';
import type { FilterChipData } from '#/ostrelo/shared/search/door_to_door_chips';
import type { SearchTripParams } from '#/ostrelo/shared/search/search_trip_params';
import css from './search_form.module.css';

/** The chips that narrow a search. */
export const SearchFilters = ({ children }: { children: ReactNode }) =>
  Children.toArray(children).length > 0 && (
    <ScrollRow>
      <b className={css.title}>{i18n('searchFilters_filterBy')}</b>
      {children}
    </ScrollRow>
  );

type Filter = {
  params: SearchTripParams;
  /** Without one the filter is shown but can't be changed. */
  onPress?: (() => void) | undefined;
};

const signOf = (isOn: boolean) => (isOn ? 'NavigationAndAction/remove_full' : 'NavigationAndAction/add_full');

export const DirectTravelFilter = ({ params: { directJourneyOnly }, onPress }: Filter) => (
  <Chip selected={directJourneyOnly} trailing={signOf(directJourneyOnly)} action={onPress}>
    {i18n('searchFilters_directJourney')}
  </Chip>
);

export const ViaTravelFilter = ({ params: { via }, onPress }: Filter) => (
  <Chip selected={!!via} trailing={signOf(!!via)} action={onPress}>
    {via ? i18n('searchFilters_viaStation', via.place.label) : i18n('searchFilters_viaJourney')}
  </Chip>
);

/**
 * One carrier is shown by its own name, two or more by the general title with their count. An
 * empty list means all carriers, so the chip is then unselected.
 */
export const CarriersFilter = ({ params: { carriers, trainExpected }, onPress }: Filter) => (
  <Chip selected={carriers.length > 0} count={carriers.length} action={onPress}>
    {carriers.length === 1 ? carriers[0] : carriersTitle(trainExpected)}
  </Chip>
);

/**
 * Shared with the sheet that asks for the carriers, so that chip and sheet bear the same title.
 */
export const carriersTitle = (trainExpected: boolean): string =>
  trainExpected ? i18n('searchFilters_carriers_train') : i18n('searchFilters_carriers_bus_carpooling');

type DoorToDoorFilter = { chip: FilterChipData; onPress?: (() => void) | undefined };

export const TransportModeFilter = ({ chip, onPress }: DoorToDoorFilter) => (
  <CountingChip chip={chip} onPress={onPress} label={chip.label ?? i18n('transportMode')} />
);

/**
 * A label is set into a translated phrase here, whereas the transport modes show it bare.
 */
export const ExcludeLinesFilter = ({ chip, onPress }: DoorToDoorFilter) => (
  <CountingChip
    chip={chip}
    onPress={onPress}
    label={chip.label ? i18n('searchFilters_excludeLine', chip.label) : i18n('searchFilters_excludeLinesLabel')}
  />
);

export const ExcludeConnectionsFilter = ({ chip, onPress }: DoorToDoorFilter) => (
  <CountingChip
    chip={chip}
    onPress={onPress}
    label={
      chip.label ? i18n('searchFilters_excludeConnection', chip.label) : i18n('searchFilters_excludeConnectionLabel')
    }
  />
);

/**
 * The count alone decides whether the chip is selected, whatever the label says. It can be defined
 * below the chips that use it, because they reach for it only when rendered, after the module has
 * loaded.
 */
const CountingChip = ({ chip, label, onPress }: DoorToDoorFilter & { label: string }) => (
  <Chip selected={chip.count > 0} count={chip.count} spoken={chip.semanticsLabel} action={onPress}>
    {label}
  </Chip>
);
