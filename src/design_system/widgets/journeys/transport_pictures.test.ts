import { expect, test } from 'vitest';
import { inlineLogo, lineSign, modeIcon } from './transport_pictures';

test.each([
  ['metro-4', 'Transports/metro_4'],
  ['/lines/tramway-t3a', 'Transports/tramway_3a'],
  ['RER-A.svg', 'Transports/rer_a'],
  ['metro', 'Transports/metro_empty'],
  ['metro-99', undefined],
])('the sign of the line "%s" is %s', (file, name) => expect(lineSign(file)).toBe(name));

test('modes are known in any case, logos with and without a plain form', () => {
  expect([modeIcon('loriq'), modeIcon('constructor')]).toEqual(['Transports/train', undefined]);
  expect(['EUROSTAR', 'eurostar_monochrome', 'ave', 'unknown'].map(inlineLogo)).toEqual([
    'Supplier/eurostar_monochrome',
    'Supplier/eurostar_monochrome',
    'Supplier/ave',
    undefined,
  ]);
});
