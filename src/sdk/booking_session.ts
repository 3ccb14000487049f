import { service } from '#/platform/service';
import type { CartItem } from '#/sdk_model/cart/cart_item';
import type { DeliveryModeDescriptor } from '#/sdk_model/cart_options/delivery_modes';
import type { MonetaryAmount } from '#/sdk_model/common/money_and_periods';
import {
  type FinalizationBuyer,
  type FinalizationTraveler,
  FinalizationTravelers,
} from '#/sdk_model/payment/finalization_buyer_and_travellers';
import {
  DeliveryModeForGroupId,
  FinalizationDonation,
  FinalizationInsurance,
} from '#/sdk_model/payment/finalization_requests';

/** What the passenger has said for the order: who buys, who travels, and how the tickets come. */
export class BookingSession {
  buyer: FinalizationBuyer | undefined;
  readonly #deliveryModes = new Map<string, string>();
  readonly #travelers = new Map<string, FinalizationTravelers>();
  readonly #insurances = new Map<string, FinalizationInsurance>();
  readonly #donations = new Map<string, FinalizationDonation>();

  getDeliveryModeForGroupId = (groupId: string): string | undefined => this.#deliveryModes.get(groupId);
  getDistinctDeliveryModes = (): readonly string[] => [...new Set(this.#deliveryModes.values())];
  setDeliveryModeForGroupId({ value }: DeliveryModeDescriptor, groupId: string): void {
    this.#deliveryModes.set(groupId, value);
  }
  /** Takes the first mode for whatever has none yet. */
  storeDeliveryModes(items: readonly CartItem[]): void {
    for (const { deliveryMode } of items) {
      const groups = [...(deliveryMode?.trip?.items ?? []), deliveryMode?.subscription];
      for (const group of groups) {
        const [first] = group?.availableDeliveryModes ?? [];
        if (group && first && !this.#deliveryModes.has(group.groupId)) {
          this.setDeliveryModeForGroupId(first, group.groupId);
        }
      }
    }
  }

  addFinalizationTravelers(travelers: readonly FinalizationTraveler[], cartItemId: string): void {
    this.#travelers.set(cartItemId, new FinalizationTravelers({ travelers, tripId: cartItemId }));
  }

  getInsurances = (): readonly FinalizationInsurance[] => [...this.#insurances.values()];
  addFinalizationInsurance(insuranceId: string, cartItemId: string): void {
    this.#insurances.set(cartItemId, new FinalizationInsurance({ insuranceId, tripId: cartItemId }));
  }
  removeFinalizationInsurance = (cartItemId: string): void => void this.#insurances.delete(cartItemId);

  getDonations = (): readonly FinalizationDonation[] => [...this.#donations.values()];
  addFinalizationDonation(amount: MonetaryAmount, donationId: string): void {
    this.#donations.set(donationId, new FinalizationDonation({ amount, donationId }));
  }
  removeFinalizationDonation = (donationId: string): void => void this.#donations.delete(donationId);
  resetFinalizationDonation = (): void => this.#donations.clear();

  /** What requests tell of the order. There is none without a buyer. */
  get order() {
    return (
      this.buyer && {
        buyer: this.buyer,
        deliveryModes: Array.from(
          this.#deliveryModes,
          ([groupId, deliveryMode]) => new DeliveryModeForGroupId({ deliveryMode, groupId }),
        ),
        donations: this.getDonations(),
        insurances: this.getInsurances(),
        travelers: [...this.#travelers.values()],
      }
    );
  }
}

export const bookingSession = service(() => new BookingSession());
