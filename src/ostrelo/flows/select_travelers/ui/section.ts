import type { SearchTripCubit } from '#/ostrelo/shared/search/search_trip_cubit';
import type { SearchTripParams } from '#/ostrelo/shared/search/search_trip_params';
import type { TravelerOptions } from '#/sdk_model/itinerary_request/traveler_options';

/** What each part of the form shows and changes. */
export type SectionProps = { search: SearchTripCubit; params: SearchTripParams; options: TravelerOptions };
