/*
 * Prices a travel for each traveler and names the terms that go with it. The search's offers and
 * the cart both use it, and the day passed in decides the price: offers give their current day,
 * the cart gives the day of sale.
 */
import { ComfortClass } from '#/sdk_model/offers/comfort_classes';
import { SegmentFare, TravelerFare } from '#/sdk_model/offers/fares_and_fare_conditions';
import type { Labels } from '../labels';
import { type Comfort, priceOf, type Travel } from '../railway/travels';
import { partOf, type Traveler } from '../travelers';
import { fullNameOf, iconOfTraveler, initialsOf } from './traveler_labels';

export const comfortClassOf = (comfort: Comfort, { texts }: Labels) =>
  new ComfortClass({ code: String(comfort), label: texts.classes[comfort] });

/** What each of them pays for a travel, and on which terms. */
export const faresOf = (travel: Travel, travelers: readonly Traveler[], today: Temporal.PlainDate, labels: Labels) =>
  travelers.map((traveler) => {
    const { texts } = labels;
    const { id, rank, card } = traveler;
    // The price covers the whole travel, so the ride entries carry terms but no amounts of their
    // own. Comfort and flexibility belong to the travel and repeat on every ride. A traveler
    // without a name is described by rank.
    return new TravelerFare({
      id,
      priceLabel: labels.price(priceOf(travel, partOf(traveler), today)),
      segmentFares: travel.journey.rides.map(
        ({ train }) =>
          new SegmentFare({
            comfort: texts.classes[travel.comfort],
            fareConditions: `<p>${texts.conditions[travel.flexibility]}</p>`,
            fareName: texts.fares[travel.flexibility],
            segmentId: train.number,
            transporterDescription: train.number,
            transporterName: texts.trains[train.mode],
          }),
      ),
      subtitles: card ? [texts.cards[card]] : [],
      travelerDescription: fullNameOf(traveler) ?? texts.ranks[rank],
      travelerIcon: iconOfTraveler(traveler),
      travelerInitials: initialsOf(traveler),
    });
  });
