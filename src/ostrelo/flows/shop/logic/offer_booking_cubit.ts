/*
 * Turns an offer into a cart by a chain of states, each of which waits for the passenger only if
 * the offer has something to ask. `selectOffer` stops for seats, `selectPlacement` for services,
 * and `selectServices` goes on to the booking; what the offer lacks is skipped. The selection
 * travels inside the state, not in a field: each step takes it from the state before and passes on
 * a fuller copy. For the way there of a round trip the chain ends without a request, and the chain
 * of the way back books both.
 */
import { batchService } from '#/ostrelo/core/push/batch_service';
import type { SearchTripParams } from '#/ostrelo/shared/search/search_trip_params';
import { Cubit } from '#/platform/state';
import { bookSdk } from '#/sdk/book_sdk';
import type { SdkError } from '#/sdk/sdk_error';
import type { Cart } from '#/sdk_model/cart/cart';
import type { SegmentSelectedAdditionalServices } from '#/sdk_model/cart_options/segment_selected_additional_services';
import type { ItineraryProposal } from '#/sdk_model/itinerary_results/itinerary_proposal';
import type { Offer } from '#/sdk_model/offers/offer';
import {
  type SegmentSelectedPlacement,
  SegmentSelectedPlacements,
} from '#/sdk_model/offers/segment_selected_placements';

/** What the passenger has chosen for one way. */
export interface OfferSelection {
  readonly searchParams: SearchTripParams;
  readonly proposal: ItineraryProposal;
  readonly offer: Offer;
  readonly discountCardPushSelected: boolean;
  /**
   * Missing until `selectPlacement` has run, as for an offer without seats to choose; the booking
   * then sends an empty list.
   */
  readonly selectedPlacements?: readonly SegmentSelectedPlacement[];
  readonly selectedServices?: readonly SegmentSelectedAdditionalServices[];
}

/**
 * Only the kinds with a `selection` can be followed by `selectPlacement` or `selectServices`.
 * 'failure' has one, so the last step can be repeated; after 'productMixError' the passenger has
 * to start from `selectOffer`.
 */
export type OfferBookingState =
  | { readonly kind: 'initial' }
  | { readonly kind: 'inProgress' }
  | { readonly kind: 'selection'; readonly selection: OfferSelection }
  /** The passenger can say where to sit. */
  | { readonly kind: 'placementSelection'; readonly selection: OfferSelection }
  /** The passenger can add luggage and the like. */
  | { readonly kind: 'servicesSelection'; readonly selection: OfferSelection }
  /** The way back is to be searched. */
  | { readonly kind: 'roundTrip'; readonly selection: OfferSelection; readonly inwardSearchParams: SearchTripParams }
  | { readonly kind: 'success'; readonly cart: Cart }
  | { readonly kind: 'failure'; readonly selection: OfferSelection; readonly error: SdkError }
  /** What lies in the cart has to be paid by itself. */
  | { readonly kind: 'productMixError'; readonly error: SdkError; readonly cart: Cart };

/** Leads from an offer to the cart: by the seats, the services, and the way back, where there are any. */
export class OfferBookingCubit extends Cubit<OfferBookingState> {
  constructor(selection?: OfferSelection) {
    // Given a selection, the cubit can go straight to `selectPlacement` or `selectServices`,
    // without `selectOffer`.
    super(selection ? { kind: 'selection', selection } : { kind: 'initial' });
  }

  selectOffer = async (selection: OfferSelection): Promise<void> => {
    this.emit({ kind: 'inProgress' });
    if (selection.offer.segmentPlacements) this.emit({ kind: 'placementSelection', selection });
    else await this.#continueWithServices(selection);
  };
  /** Without placements, the carrier chooses. */
  selectPlacement = (selectedPlacements: readonly SegmentSelectedPlacement[] = []): Promise<void> => {
    // Has to be read before 'inProgress' is emitted, as that state carries no selection and the
    // getter would throw.
    const selection = this.#selection;
    this.emit({ kind: 'inProgress' });
    // Services chosen on an earlier pass are dropped along with the earlier seats.
    return this.#continueWithServices({ ...selection, selectedPlacements, selectedServices: [] });
  };
  selectServices = (selectedServices: readonly SegmentSelectedAdditionalServices[] = []): Promise<void> => {
    const selection = this.#selection;
    this.emit({ kind: 'inProgress' });
    return this.#book({ ...selection, selectedServices });
  };

  get #selection(): OfferSelection {
    // Also met when a step is called while another is in progress. The callers are not async, so
    // they throw at once instead of returning a rejected promise.
    if (!('selection' in this.state)) throw new Error('No offer is selected');
    return this.state.selection;
  }

  async #continueWithServices(selection: OfferSelection): Promise<void> {
    if (selection.offer.segmentServices.length) this.emit({ kind: 'servicesSelection', selection });
    else await this.#book(selection);
  }

  async #book(selection: OfferSelection): Promise<void> {
    if (selection.searchParams.isOutwardInRoundTrip) {
      return this.emit({ kind: 'roundTrip', selection, inwardSearchParams: searchBack(selection) });
    }
    const { response: cart, error } = await book(selection);
    if (cart) {
      batchService().trackStartedPurchasedItem(`Billet(s) ${selection.proposal.transporterDescription}`);
      return this.emit({ kind: 'success', cart });
    }
    // The cart is read again to show what stands in the way. If that fails too, the passenger gets
    // the error of the booking, not the one of the cart.
    if (error.output?.type === '/booking/unsupported-product-mix') {
      const { response } = await bookSdk().getCart();
      if (response) return this.emit({ kind: 'productMixError', error, cart: response });
    }
    this.emit({ kind: 'failure', selection, error });
  }
}

/** Nothing is booked before both ways are chosen. */
const searchBack = ({ searchParams, offer, selectedPlacements = [], selectedServices = [] }: OfferSelection) =>
  searchParams.invertOriginDestination().with({
    selectedOutward: {
      offer,
      proposalType: searchParams.trainExpected ? 'TRAIN' : 'BUS',
      placements: selectedPlacements,
      services: selectedServices,
    },
  });

/**
 * With `selectedOutward` set, the selection at hand is the way back: its seats go to the inward
 * list, and the outward seats come from the search parameters. A seat on segment '1' there and
 * none back gives outward ['1'] and inward []. Services share one list, those of the way there
 * first. Without `selectedOutward`, the seats at hand are the outward ones.
 */
function book({ searchParams, offer, selectedPlacements = [], selectedServices = [], ...selection }: OfferSelection) {
  const { selectedOutward: outward } = searchParams;
  return bookSdk().book({
    selectedTravelId: offer.id,
    discountCardPushSelected: selection.discountCardPushSelected,
    selectedPlacements: new SegmentSelectedPlacements({
      outwardSelectedPlacement: outward ? outward.placements : selectedPlacements,
      inwardSelectedPlacement: outward ? selectedPlacements : [],
    }),
    segmentSelectedAdditionalServices: [...(outward?.services ?? []), ...selectedServices],
  });
}
