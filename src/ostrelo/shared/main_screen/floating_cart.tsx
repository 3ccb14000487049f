/*
 * Shows a button with the number of items in the cart and opens the cart screen when it is
 * pressed. Two live sources decide whether it appears: the cart's state gives the count, and the
 * router gives the page on top. That page is looked up in a set of routes on which the button
 * stays away.
 */
import { CartButton } from '#/design_system/widgets/navigation/cart_button';
import {
  AftersaleExchangeFinalizationEasyPaymentScreenRoute,
  AftersaleExchangeFinalizationPaymentScreenRoute,
  CartScreenRoute,
  ContactInformationBuyerScreenRouter,
  ContactInformationScreenRoute,
  ContactInformationTravelerFormScreenRouter,
  FinalizeACSScreenRoute,
  FinalizeEasyScreenRoute,
  FinalizeFaqScreenRoute,
  FinalizeScreenRoute,
  InAppChatListScreenRoute,
  InAppChatScreenRoute,
  PricingAirwebScreenRoute,
} from '#/ostrelo/pages';
import type { AnyPage } from '#/platform/router/page';
import { useNavigation, useRouter } from '#/platform/router/view';
import { useCubit } from '#/platform/state-react';
import { cartSdk } from '#/sdk/cart_sdk';

/** On the way to the till the cart itself is in view, and a conversation needs the room. */
const withoutCart = new Set<AnyPage>([
  CartScreenRoute,
  FinalizeScreenRoute,
  AftersaleExchangeFinalizationPaymentScreenRoute,
  FinalizeEasyScreenRoute,
  AftersaleExchangeFinalizationEasyPaymentScreenRoute,
  FinalizeFaqScreenRoute,
  FinalizeACSScreenRoute,
  ContactInformationScreenRoute,
  ContactInformationBuyerScreenRouter,
  ContactInformationTravelerFormScreenRouter,
  InAppChatListScreenRoute,
  InAppChatScreenRoute,
  PricingAirwebScreenRoute,
]);

/** Leads to the cart, as long as there is something in it. */
export default function FloatingCart() {
  const router = useRouter();
  // No cart at all counts like an empty one: both give 0, and no button.
  const count = useCubit(cartSdk(), (cart) => cart?.items.length ?? 0);
  // The set compares by identity, so it has to hold the very page objects that the router's
  // entries carry.
  const isWanted = useNavigation(() => !withoutCart.has(router.innermost.top!.page));
  return count > 0 && isWanted && <CartButton count={count} onPress={() => void router.push(CartScreenRoute())} />;
}
