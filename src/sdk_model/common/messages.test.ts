import { expect, test } from 'vitest';
import { OutputErrorMessage } from './messages';

test('an error body is read whole and written as the backend writes it', () => {
  const body = {
    behaviour: 'UNRECOVERABLE',
    description: {
      title: 'Votre panier a expiré',
      assetId: 'cart_expired',
      ctaLabel: 'Retour au panier',
      links: [{ title: 'Aide', url: '/aide', semanticsTitle: "Ouvrir l'aide" }],
      subTitle: 'Relancez votre recherche.',
    },
    simpleRedirectionType: 'CART',
    title: 'CART_EXPIRED',
    type: '/cart/expired',
    details: 'cart 42 is gone',
    instance: '/api/v1/cart',
    invalidParams: [{ name: 'lastName', errorCode: 12, instance: 'traveler-1', userMessage: 'Nom incorrect' }],
    status: 410,
    unrecoverablePath: '/cart',
  };
  expect(JSON.stringify(OutputErrorMessage.read(body))).toBe(JSON.stringify(body));
});
