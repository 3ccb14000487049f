import type { HighlightedPlace } from '#/sdk_model/places/places';

/** Where and when a passenger wants to travel. */
export interface JourneyWish {
  origin: HighlightedPlace;
  destination: HighlightedPlace;
  outward: Temporal.ZonedDateTime;
}
