import { beforeAll, expect, test } from 'vitest';
import { loadTexts } from '#/i18n';
import { IconId } from '#/sdk_model/common/icons_and_links';
import { MeaMaxi, MeaMaxiParagraph } from '#/sdk_model/common/message_blocks';
import { InformationBannerItem } from '#/sdk_model/itinerary_results/information_banner_item';
import { cardOf, cardOfBanner, messageOf } from './message_content';
import { infoMessageTypeNamed, infoMessageTypeOf } from './message_type';

beforeAll(() => loadTexts('fr'));

test.each([
  ['delai', 'delay', 'info'],
  ['delay', 'info_action', 'info'],
  ['WARNING', 'warning', 'warning'],
  ['warning_red', 'warning_red', 'info'],
  ['alert', 'alert', 'alert'],
  ['positive', 'positive', 'positive'],
  ['insurance', 'info_action', 'info'],
  ['', 'info_action', 'info'],
])('a message of severity "%s" is of type %s, and its card is %s', (severity, type, tone) => {
  const message = new MeaMaxi({ severity, description: [] });
  expect(infoMessageTypeOf(severity)).toBe(type);
  expect(cardOf(message)).toMatchObject({ tone, text: '' });
});

test('an icon is a type of message by its exact name', () => {
  expect(['warning_red', 'info', 'constructor'].map(infoMessageTypeNamed)).toEqual([
    'warning_red',
    'info_action',
    'info_action',
  ]);
});

test('a message without lines tells its paragraphs', () => {
  const paragraphs = ['Aller', 'Retour'].map(
    (title) => new MeaMaxiParagraph({ title, text: 'par Redon', descriptions: [] }),
  );
  const message = new MeaMaxi({ severity: 'alert', description: [], paragraphs });
  expect(messageOf(message).text).toBe('Aller\npar Redon\n\nRetour\npar Redon');
  expect(cardOf(message).text).toBe('Aller : par Redon\n\nRetour : par Redon');
  expect(messageOf(new MeaMaxi({ severity: '', description: ['a', 'b'], paragraphs })).text).toBe('a\nb');
});

test('a banner takes its tone from its icon', () => {
  const banner = (iconName?: string) =>
    cardOfBanner(
      new InformationBannerItem({
        actions: [],
        title: 'Travaux',
        description: 'a',
        semanticDescription: 'b',
        icon: iconName === undefined ? undefined : new IconId({ iconGroup: 'MEA', iconName }),
      }),
    );
  expect(['positive', 'warning', 'error', 'covid', undefined].map((icon) => banner(icon).tone)).toEqual([
    'positive',
    'warning',
    'alert',
    'info',
    'info',
  ]);
});
