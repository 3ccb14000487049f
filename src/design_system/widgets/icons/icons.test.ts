import { expect, test } from 'vitest';
import { findIcon } from './catalogue';
import { unavailableMeanLogo } from './payment_logos';
import { cardPicture, deliveryModePicture, paymentLogo, supplierLogo } from './pictures';

test.each([
  ['Transports', 'bus', 'Transports/bus'],
  ['transports', 'bus', undefined],
  ['PaymentCard', 'cb-secured', 'PaymentCard/cb-secured'],
  ['', 'bus', undefined],
  ['UNKNOWN', 'UNKNOWN', undefined],
  ['..', 'licences', undefined],
])('the icon %s, %s is %s', (iconGroup, iconName, name) => expect(findIcon({ iconGroup, iconName })).toBe(name));

test('no identity is no icon', () => expect(findIcon(undefined)).toBe(undefined));

test.each([
  [cardPicture('navigo_day'), 'CardsAndSubscriptions/navigo_day'],
  [cardPicture('ambrel_on_alternative'), 'CardsAndSubscriptions/ambrel_onalternative'],
  [cardPicture(''), 'CardsAndSubscriptions/subscription_tickets'],
  [supplierLogo('blablabus_horizontal'), 'Supplier/blablabus'],
  [supplierLogo('a new carrier'), 'Supplier/velk_voyageurs'],
  [paymentLogo('logo_visa'), 'PaymentCard/visa'],
  [paymentLogo('coins'), 'PaymentCard/visa-secured'],
  [deliveryModePicture('EAD'), 'Payment/mail'],
  [deliveryModePicture('constructor'), undefined],
  [unavailableMeanLogo({ type: 'MASTERCARD' }), 'PaymentCard/mastercard'],
  [unavailableMeanLogo({ type: 'SPLIT_PAYMENT_3' }), 'PaymentCard/alma_pay'],
  [unavailableMeanLogo({ type: 'coins' }), undefined],
])('%s', (picture, expected) => expect(picture).toBe(expected));
