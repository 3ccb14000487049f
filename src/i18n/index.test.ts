import { afterEach, expect, test } from 'vitest';
import { chooseLocale, currentLocale, i18n, loadTexts } from '.';
import { formatDate, formatHours, formatTime } from './dates';
import { and, cardProgressLabel, displayLargestUnitLabel, validityFromTo } from './formatter';

afterEach(() => loadTexts('fr'));

const languages = ['fr', 'de', 'en', 'es', 'it', 'nl'];
const time = Temporal.PlainDateTime.from('2024-03-05T08:30');

test.each([
  [['de-AT', 'fr-FR'], 'de'],
  [['ja-JP', 'nl_BE'], 'nl'],
  [['fil-PH', 'frr'], 'fr'],
  [[], 'fr'],
])('a device that speaks %s shows the app in %s', (preferred, language) =>
  expect(chooseLocale(preferred)).toBe(language),
);

test('texts, plurals and choices follow the language', async () => {
  const seen = [];
  for (const language of languages) {
    await loadTexts(language);
    seen.push([i18n('bikeCount', 0), i18n('civility', 'MISTER'), i18n('technical_shortTimeAboutHoursFormat', 1)]);
  }
  expect(seen).toEqual([
    ['0 vélo', 'Monsieur', 'il y a 1 h'],
    ['0 Fahrräder', 'Herr', 'vor 1 Stunde'],
    ['0 bicycles', 'Mr.', '1 hour ago'],
    ['0 bicicletas', 'Señor', 'hace 1 hora'],
    ['0 biciclette', 'Signor', '1 ora fa'],
    ['0 fietsen', 'De heer', '1 uur geleden'],
  ]);
});

test('a text that a language lacks stays French, with the plural rule of the language', async () => {
  await loadTexts('de-DE');
  expect(i18n('common_amount')).toBe('Montant');
  expect(i18n('formInput_errors', 0)).toBe('Le formulaire contient des erreurs :');
});

test('what does not exist breaks nothing', async () => {
  await loadTexts('tlh');
  expect(currentLocale()).toBe('fr');
  // @ts-expect-error
  expect(i18n('no_such_text')).toBe('no_such_text');
  // @ts-expect-error
  expect(i18n('bikeCount')).toBe(' vélos');
  // @ts-expect-error
  expect(i18n('bikeCount', '2')).toBe('2 vélos');
});

test('addresses in the texts come from the settings', () => {
  expect(i18n('account_termOfUseUrl')).toBe(`${import.meta.env.VITE_WEBSITE}/statics/cgv/cgv-fr-fr.pdf`);
});

test.each([
  ['fr', '05/03/2024', '5 mars'],
  ['de', '5.3.2024', '5 März'],
  ['en', '05/03/2024', 'March 5'],
  ['nl', '5-3-2024', '5 maart'],
])('dates in %s', async (language, date, day) => {
  await loadTexts(language);
  expect(formatDate(time)).toBe(date);
  expect(formatHours(time)).toBe('08:30');
  expect(formatTime(time, 'technical_favoriteScheduledDateFormat')).toBe(day);
});

test.each([
  [0, '0 seconde'],
  [59.9, '59 secondes'],
  [61, '1 minute 1 seconde'],
  [86_400, '1 jour 0 heure'],
  [2 * 86_400 + 5 * 3600 + 600, '2 jours 5 heures'],
])('%d seconds are "%s"', (seconds, label) => expect(displayLargestUnitLabel(seconds)).toBe(label));

test('composed texts', () => {
  expect([[], ['a'], ['a', 'b'], ['a', 'b', 'c']].map(and)).toEqual(['', 'a', 'a et b', 'a, b et c']);
  expect(cardProgressLabel(3 * 3600 + 20 * 60)).toBe('Validité : 3\u00a0heures\u00a020\u00a0minutes');
  expect(validityFromTo(time, time.add({ hours: 1 }))).toBe('Du 05/03/2024 à 08:30 au 05/03/2024 à 09:30');
});
