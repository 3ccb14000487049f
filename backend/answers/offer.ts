/*
 * Describes one travel as an offer, with its price, its terms and what can be chosen on each ride.
 * offerOf sorts the rides by mode: HST rides get a choice of place, INTERCITY rides get luggage,
 * and others get neither. segmentOf gives both the same description of the ride. Its segmentId is
 * the train number, and the cart later stores seat wishes and luggage under that key, so the two
 * must stay alike.
 */
import { MonetaryAmount } from '#/sdk_model/common/money_and_periods';
import { AccessibleString } from '#/sdk_model/common/rich_texts';
import { BerthChoices, PlacementChoice, PlacementChoices } from '#/sdk_model/offers/berth_choices';
import { OfferFareInfo, TransporterFareConditions } from '#/sdk_model/offers/fares_and_fare_conditions';
import {
  AdditionalService,
  IncludedService,
  ServiceSelectQuantityAction,
} from '#/sdk_model/offers/included_and_additional_services';
import { Offer, OfferHeader } from '#/sdk_model/offers/offer';
import {
  CloseToPlacementMode,
  PlacementSegmentInfo,
  PreferencesPlacementMode,
  SegmentPlacement,
  SegmentPlacements,
} from '#/sdk_model/offers/placement_offers';
import { SegmentServices } from '#/sdk_model/offers/segment_and_offer_services';
import { luggagePrice } from '../bookings';
import type { Labels } from '../labels';
import type { Ride } from '../railway/journeys';
import { idOf, type Travel } from '../railway/travels';
import { totalOf, type Traveler } from '../travelers';
import { comfortClassOf, faresOf } from './fares';
import { icon, logos, nameOf } from './trains';

/** A travel as a passenger can choose it. `outward` names the one there, when this is the way back. */
export function offerOf(
  travel: Travel,
  travelers: readonly Traveler[],
  outward: string | undefined,
  today: Temporal.PlainDate,
  labels: Labels,
): Offer {
  const { texts } = labels;
  const { comfort, flexibility, journey } = travel;
  // Passengers choose a place on HST only. seatsOn also numbers seats on INTERCITY, but there
  // nobody is asked for a wish.
  const placed = journey.rides.filter(({ train }) => train.mode === 'HST');
  // A journey on an HST and then an INTERCITY gives one ride in each list, so the offer has one
  // placement and one luggage choice.
  const withLuggage = journey.rides.filter(({ train }) => train.mode === 'INTERCITY');
  // An offer for the way back carries both ids, joined as "outward~return", so choosing it settles
  // the whole trip. Without any HST ride, segmentPlacements is undefined rather than an empty
  // choice. The price adds up all travelers, while travelersFares shows the share of each.
  return new Offer({
    comfortClass: comfortClassOf(comfort, labels),
    defaultButtonLabel: texts.choose,
    fareInfo: new OfferFareInfo({ label: texts.fares[flexibility], type: flexibility }),
    header: new OfferHeader({ title: texts.classes[comfort], type: comfort === 1 ? 'first' : 'second' }),
    id: outward ? `${outward}~${idOf(travel)}` : idOf(travel),
    messages: [],
    priceLabel: labels.price(totalOf(travel, travelers, today)),
    segmentPlacements: placed.length
      ? new SegmentPlacements({
          isOneOfComfortSpacesMandatory: false,
          segments: placed.map((ride) => placementOn(ride, labels)),
          submitButtonLabel: texts.proceed,
          submitWarningLabel: texts.seats.warning,
        })
      : undefined,
    segmentServices: withLuggage.map((ride) => servicesOf(ride, labels)),
    subtitle: texts.conditions[flexibility],
    title: texts.fares[flexibility],
    transportersFareConditions: [
      new TransporterFareConditions({ description: texts.conditions[flexibility], links: [] }),
    ],
    travelersFares: faresOf(travel, travelers, today, labels),
    type: 'NORMAL',
  });
}

/**
 * Holds the fields that placements and services have in common. The transporter's description
 * comes from nameOf, whereas the fares show the bare train number there.
 */
const segmentOf = ({ from, to, train }: Ride, labels: Labels) => ({
  destinationLabel: to.station.label,
  originLabel: from.station.label,
  segmentId: train.number,
  transporterDescription: nameOf(train, labels),
  transporterLogo: logos[train.mode],
});

/**
 * Offers two ways to choose: next to a given coach and seat, or by preference for deck and
 * position. Preference is the one selected at first.
 */
function placementOn(ride: Ride, labels: Labels): SegmentPlacement {
  const { seats } = labels.texts;
  // The icon name is optional, and without it no icon is looked up. The codes, such as WINDOW or
  // UPPER, are the same in every language; only the labels change.
  const choice = (code: string, label: string, iconName?: string) =>
    new PlacementChoice({ code, disabled: false, icon: iconName ? icon('Placement', iconName) : undefined, label });
  const any = choice('ANY', seats.any);
  // Each group of choices gets the same "any" entry next to its own, so a passenger can leave deck
  // or position open. Called with a label alone it gives an empty group, which is how the berths
  // are left without choices.
  const choices = (label: string, ...all: PlacementChoice[]) => new PlacementChoices({ any, choices: all, label });
  return new SegmentPlacement({
    closeToPlacementMode: new CloseToPlacementMode({
      coachNumberPlaceholder: seats.coach,
      placementModeLabel: seats.closeTo,
      placementModeType: 'CLOSETO',
      seatNumberPlaceholder: seats.seat,
    }),
    defaultPlacement: 'PREFERENCES',
    meas: [],
    preferencesPlacementMode: new PreferencesPlacementMode({
      berthChoices: new BerthChoices({ placementChoices: choices(''), travelerTitleLabel: '', travelersLabels: [] }),
      comfortSpaces: [],
      deckChoices: choices(
        seats.deck,
        choice('LOWER', seats.downstairs, 'low_area'),
        choice('UPPER', seats.upstairs, 'high_area'),
      ),
      placementModeLabel: seats.preferences,
      placementModeType: 'PREFERENCES',
      seatChoices: choices(
        seats.position,
        choice('WINDOW', seats.window, 'window_side'),
        choice('AISLE', seats.aisle, 'aisle_side'),
      ),
    }),
    segmentInfo: new PlacementSegmentInfo(segmentOf(ride, labels)),
  });
}

/**
 * Describes the luggage on one ride: large pieces that are paid for and hand luggage that is
 * included. Up to two large pieces can be chosen for each ride, starting from none.
 */
function servicesOf(ride: Ride, labels: Labels): SegmentServices {
  const { luggage } = labels.texts;
  // Wraps a label for the fields that expect an AccessibleString; the plain title next to it
  // carries the same words.
  const spoken = (label: string) => new AccessibleString({ label });
  // luggagePrice is in cents. The label takes it as it is, but unitAmount needs euros and divides
  // by 100, so the two must be changed together if the unit ever changes.
  return new SegmentServices({
    ...segmentOf(ride, labels),
    additionalServices: [
      new AdditionalService({
        code: 'LARGE_LUGGAGE',
        icon: icon('Luggage', 'luggage_large'),
        quantityAction: new ServiceSelectQuantityAction({
          actionTitle: luggage.number,
          decreaseActionSemanticLabel: luggage.fewer,
          increaseActionSemanticLabel: luggage.more,
          maxQuantity: 2,
          minQuantity: 0,
          semanticLabel: luggage.large,
        }),
        semanticSubtitle: spoken(luggage.priceOfEach(labels.price(luggagePrice))),
        semanticTitle: spoken(luggage.large),
        title: luggage.large,
        unitAmount: new MonetaryAmount({ currency: 'EUR', value: luggagePrice / 100 }),
      }),
    ],
    includedServices: [
      new IncludedService({
        icon: icon('Luggage', 'luggage_small'),
        quantityLabel: '2',
        semanticTitle: spoken(luggage.hand),
        title: luggage.hand,
      }),
    ],
    transporterName: labels.texts.trains[ride.train.mode],
  });
}
