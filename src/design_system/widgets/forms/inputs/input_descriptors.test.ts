import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { loadTexts } from '#/i18n';
import type { InputDescriptor } from './input';
import * as inputs from './input_descriptors';

await loadTexts('fr_FR');

beforeEach(() => {
  vi.useFakeTimers({ toFake: ['Date'] });
  vi.setSystemTime('2026-12-15T12:00');
});
afterEach(() => void vi.useRealTimers());

const { inputExpirationDateDescriptor: expiry, inputDiscountCardNumberDescriptor: card } = inputs;
const password = inputs.inputPasswordDescriptor();
const names = 'Le format du nom est incorrect.';
const dates = 'Saisissez une date de naissance valide, exemple : 14/10/1980';
const count = 'Ce nombre doit être compris entre 1 et 9';
const loyalty = 'Numéro incorrect, merci de vérifier votre saisie.';
const cardNumber = 'Numéro de carte renseigné invalide (10-17 caractères au total)';
const weak = 'Veuillez choisir un mot de passe qui répond aux conditions ci-dessous.';

test.each<[InputDescriptor, string, string | undefined]>([
  [inputs.inputEmailDescriptor(), 'camille.durand@mail.railvo.example', undefined],
  [
    inputs.inputEmailDescriptor(),
    '_camille@railvo.example',
    'Veuillez saisir une adresse e-mail valide (nom@domaine.example).',
  ],
  [inputs.inputEmailDescriptor(), '', undefined],
  [inputs.inputEmailDescriptor({ mandatory: true }), '', 'Veuillez saisir une adresse e-mail'],
  [inputs.inputLastNameDescriptor(), "D'Hérouville-Müller", undefined],
  [inputs.inputLastNameDescriptor(), 'D', names],
  [inputs.inputLastNameDescriptor(), 'Søren', names],
  [inputs.inputBirthDateDescriptor(), '15/12/2026', undefined],
  [inputs.inputBirthDateDescriptor(), '16/12/2026', dates],
  [inputs.inputBirthDateDescriptor(), '30/02/2000', dates],
  [inputs.inputBirthDateDescriptor(), '31/12/1900', dates],
  [
    inputs.inputBirthDateDescriptor({ additionalChecks: [() => undefined, () => 'Trop jeune'] }),
    '01/01/2020',
    'Trop jeune',
  ],
  [inputs.inputBirthDateDescriptor({ additionalChecks: [() => 'Trop jeune'] }), '', undefined],
  [password, 'Secrets8', undefined],
  [password, 'secrets8', weak],
  [password, 'Sec8!', weak],
  [password, 'Secrets 8', 'Vous avez saisi un caractère non autorisé'],
  [inputs.inputTravelerCountDescriptor('Voyageurs', 1, 9), '9', undefined],
  [inputs.inputTravelerCountDescriptor('Voyageurs', 1, 9), '0', count],
  [inputs.inputTravelerCountDescriptor('Voyageurs', 1, 9), 'a', count],
  [inputs.inputPnrDescriptor(), 'TUXC54', undefined],
  [
    inputs.inputPnrDescriptor(),
    'TUXC543',
    'La référence est composée de 6, 8 ou 10 caractères (par exemple : "TUXC54").',
  ],
  [inputs.inputCreditCardNumberDescriptor(), '4970 1012 3456 7893', undefined],
  [inputs.inputCreditCardNumberDescriptor(), '4970 1012 3456 7890', 'Veuillez vérifier le numéro de carte.'],
  [
    inputs.inputCreditCardNumberDescriptor(),
    '4970 1012 34',
    'Veuillez saisir un numéro de carte contenant 11 à 19 chiffres.',
  ],
  [expiry(), '12/26', undefined],
  [expiry(), '11/26', "Veuillez saisir une date postérieure à la date d'aujourd'hui."],
  [expiry(), '13/30', 'Veuillez saisir une date au format MM/AA.'],
  [expiry(), '12/40', undefined],
  [expiry(), '12/41', 'Veuillez saisir une date plus proche.'],
  [inputs.inputCvvDescriptor(), '123', undefined],
  [
    inputs.inputCvvDescriptor({ hasFourDigits: true }),
    '123',
    'Il est constitué des 3 chiffres inscrits au dos de votre carte (4 chiffres si American Express).',
  ],
  [inputs.inputLoyaltyNumberDescriptor({ prefix: '29' }), '0901123456', loyalty],
  [inputs.inputLoyaltyNumberDescriptor({ prefix: '49' }), '70101234567893', undefined],
  [card({ prefix: '49', length: 16 }), '70101234567893', undefined],
  [card({ prefix: '49', length: 16 }), '70101234567890', cardNumber],
  [card({ length: 16, refusedNumber: '4970101234567893', invalidLabel: 'Refusé' }), '4970101234567893', 'Refusé'],
  [card({ cardType: 'military' }), '0123456789', undefined],
  [card({ cardType: 'halvexVondo' }), '12345678901234567', undefined],
  [inputs.inputTrainDepartureDateDescriptor({}), '17/09/2026', undefined],
  [inputs.inputTrainDepartureDateDescriptor({}), '15/09/2026', 'Le format est incorrect.'],
  [inputs.inputFindReferenceDateDescriptor('Mois'), '13/2026', 'Le format est incorrect.'],
  [inputs.inputDatePickerDescriptor('Début', {}), '', 'Veuillez saisir cette information'],
])('%o: %s', ({ validate }, value, problem) => expect(validate!(value)).toBe(problem));

test('a date has to lie within its bounds, which are right themselves', () => {
  const [min, day, max] = ['2026-03-01', '2026-03-02', '2026-07-01'].map((text) => Temporal.PlainDate.from(text));
  const check = (date?: Temporal.PlainDate) => inputs.minMaxDateAdditionalCheck(date, min!, max!)('');
  expect([undefined, min, day, max].map(check)).toEqual([undefined, undefined, undefined, undefined]);
  expect(check(min!.subtract({ days: 1 }))).toBe('Date invalide');
  expect(check(max!.add({ days: 1 }))).toBe('Veuillez choisir une date plus proche (4 mois max.).');
});
