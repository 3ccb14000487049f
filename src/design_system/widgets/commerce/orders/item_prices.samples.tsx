import { heldSubscriptionItem, subscriptionItem, ticketItem, tripItem } from '../sample_sales';
import { ItemPrices } from './item_prices';

export const Trip = () => <ItemPrices item={tripItem} />;
export const Subscription = () => <ItemPrices item={subscriptionItem} />;
export const HeldSubscription = () => <ItemPrices item={heldSubscriptionItem} />;
export const WithoutPrice = () => <ItemPrices item={heldSubscriptionItem} hidesPrice />;
export const Ticket = () => <ItemPrices item={ticketItem} />;
