import { findIcon } from './catalogue';
import type { IconName } from './icon';

/** Pictures that the backend names by a key alone, each family with one that stands in for what the app does not know. */
export const cardPicture = (key: string): IconName =>
  findIcon({
    iconGroup: 'CardsAndSubscriptions',
    iconName: key.replace(/_on_alternative$|_onalternative\d$/, '_onalternative'),
  }) ?? 'CardsAndSubscriptions/subscription_tickets';

export const supplierLogo = (key: string): IconName =>
  findIcon({ iconGroup: 'Supplier', iconName: key.replace(/_horizontal$/, '') }) ?? 'Supplier/velk_voyageurs';

const deliveryModes: Readonly<Record<string, IconName>> = {
  TICKETS: 'Payment/tickets',
  DIGITAL: 'Payment/ebillet',
  TKD: 'Payment/print_home',
  BLS: 'Payment/print_station',
  TOD: 'Payment/collect_at_station',
  EAD: 'Payment/mail',
};
export const deliveryModePicture = (code: string): IconName | undefined =>
  Object.hasOwn(deliveryModes, code) ? deliveryModes[code] : undefined;

export const paymentLogo = (key: string): IconName =>
  key === 'cart-cryptogram'
    ? 'Payment/cart_cryptogram'
    : (findIcon({ iconGroup: 'PaymentCard', iconName: key.replace(/^logo_/, '') }) ?? 'PaymentCard/visa-secured');
