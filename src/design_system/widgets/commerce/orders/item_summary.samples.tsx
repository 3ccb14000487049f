import { areaItem, heldSubscriptionItem, subscriptionItem, ticketItem, tripItem, twoWaysItem } from '../sample_sales';
import { ItemSummary } from './item_summary';

export const Trip = () => <ItemSummary item={tripItem} warnings={tripItem.warnings} />;
export const OtherWayBack = () => <ItemSummary item={twoWaysItem} />;
export const Area = () => <ItemSummary item={areaItem} />;
export const Subscription = () => <ItemSummary item={subscriptionItem} />;
export const HeldSubscription = () => <ItemSummary item={heldSubscriptionItem} />;
export const Ticket = () => <ItemSummary item={ticketItem} />;
