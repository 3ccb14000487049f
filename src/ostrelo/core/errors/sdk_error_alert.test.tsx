/*
 * Drives the error alert through a rendered app with two pages, from the texts it shows to the
 * callback that runs once it is left. Errors are built by hand, with or without a message of the
 * backend, and handed to the handler with the router that the page is drawn from. The last tests
 * cover the alert for sign-outs and the title for errors inside a page.
 */
import { beforeEach, expect, test, vi } from 'vitest';
import { render } from 'vitest-browser-react';
import { Sheet } from '#/design_system/widgets/navigation/sheet';
import { page } from '#/platform/router/page';
import { createRouter } from '#/platform/router/router';
import { RouterView } from '#/platform/router/view';
import { authenticationSdk } from '#/sdk/authentication_sdk';
import { SdkError } from '#/sdk/sdk_error';
import { Link } from '#/sdk_model/common/icons_and_links';
import { Description, OutputErrorMessage } from '#/sdk_model/common/messages';
import { expectAccessible } from '#test/accessible';
import { explainDisconnections } from './disconnection_popup';
import { handleDefaultSdkError, toFrontErrorTitle } from './sdk_error_alert';

/**
 * The heading takes a tabIndex of -1 because a heading can't hold focus otherwise, and later tests
 * recognise the page in view by its focused heading.
 */
const screenOf = (name: string) => {
  const module = { default: () => <h1 tabIndex={-1}>{name}</h1> };
  return async () => module;
};
const Home = page('/', screenOf('Accueil'));
const Trains = page('/trains', screenOf('Trains'));

beforeEach(() => void vi.stubGlobal('fetch', async () => Response.json({})));

/**
 * Home lies beneath Trains, so a test can tell closing the alert, which stays on Trains, from
 * being led back to the start.
 */
async function openApp() {
  const router = createRouter([Home, Trains], { Home, Trains });
  await router.open('/');
  await router.navigate(Trains());
  const screen = await render(<RouterView router={router} Sheet={Sheet} />);
  return { router, screen };
}
/**
 * The path and the direction are fixed here, which is why the table further down expects 'redirect
 * cart BACK'.
 */
const refusal = (behaviour: string, description: Partial<ConstructorParameters<typeof Description>[0]> = {}) =>
  new OutputErrorMessage({
    behaviour,
    description: new Description({ title: 'Ce train est complet', ...description }),
    simpleRedirectionType: 'BACK',
    title: 'x',
    type: '/x',
    unrecoverablePath: 'cart',
  });

test('what the backend says of an error is shown as it is', async () => {
  const { router, screen } = await openApp();
  const links = [new Link({ title: 'Aide', url: 'https://railvo.example/' })];
  const message = refusal('RECOVERABLE', {
    subTitle: 'Choisissez un autre horaire.',
    ctaLabel: 'Autres trains',
    links,
  });
  // Not awaited yet: the promise completes only after the alert is left, so waiting here would
  // block before the click that closes it.
  const handled = handleDefaultSdkError(router, new SdkError('functionalError', message));
  const alert = screen.getByRole('alertdialog', { name: 'Ce train est complet' });
  await expect.element(alert).toHaveAccessibleDescription('Choisissez un autre horaire.');
  await expect.element(alert.getByRole('link', { name: /^Aide/ })).toBeVisible();
  await expectAccessible(screen.container);
  await alert.getByRole('button', { name: 'Autres trains' }).click();
  await handled;
});

// Without an output the title comes from the error's type alone. A functionalError has its whole
// sentence in the title, whereas a serverError has a short title and a subtitle.
test.each([
  ['connectivityError', 'La connexion à Railvo est indisponible.'],
  ['disconnectedError', 'Vous avez été déconnecté'],
  ['functionalError', "Désolé, une erreur s'est produite. Veuillez réessayer plus tard."],
  ['serverError', "Désolé, une erreur s'est produite"],
  ['noLongerSupportedAppVersion', "Votre version de l'application est trop ancienne."],
] as const)('a %s without a word of the backend has one of the app', async (type, text) => {
  const { router, screen } = await openApp();
  void handleDefaultSdkError(router, new SdkError(type));
  await expect.element(screen.getByRole('alertdialog')).toHaveTextContent(text);
});

// Each row names the behaviour, the callbacks on offer and the one expected to run. In the third
// row 'leave' is missing, so the redirect gets the path and the direction; in the fourth only
// 'recover' is left, which doesn't fit, and nothing runs. Without a behaviour there is no output
// at all, and 'leave' still applies.
test.each([
  ['RECOVERABLE', ['recover', 'leave', 'redirect'], 'recover'],
  ['UNRECOVERABLE', ['recover', 'leave', 'redirect'], 'leave'],
  ['UNRECOVERABLE', ['recover', 'redirect'], 'redirect cart BACK'],
  ['UNRECOVERABLE', ['recover'], undefined],
  [undefined, ['recover', 'leave'], 'leave'],
])('after a %s error with the ways %j comes %s, however the alert is left', async (behaviour, ways, expected) => {
  const { router } = await openApp();
  const taken = vi.fn();
  const way = (name: string) =>
    ways.includes(name) ? (...to: unknown[]) => void taken([name, ...to].join(' ')) : undefined;
  const handled = handleDefaultSdkError(
    router,
    new SdkError('functionalError', behaviour ? refusal(behaviour) : undefined),
    {
      onRecoverablePressed: way('recover'),
      onUnrecoverablePressed: way('leave'),
      onUnrecoverableWithPathPressed: way('redirect'),
    },
  );
  // Going back before the alert covers the page would leave Trains instead of closing the alert.
  await vi.waitFor(() => expect(router.isCovered).toBe(true));
  await router.back();
  await handled;
  // The mock keeps a list of arguments for each call, so one call with one text is a list within a
  // list.
  expect(taken.mock.calls).toEqual(expected ? [[expected]] : []);
});

test('the waiting room leads home', async () => {
  const { router, screen } = await openApp();
  const handled = handleDefaultSdkError(router, new SdkError('waitingRoom'));
  await screen.getByRole('button', { name: 'Continuer' }).click();
  await handled;
  await expect.element(screen.getByRole('heading', { name: 'Accueil' })).toHaveFocus();
});

test('whoever is signed out learns why, once', async () => {
  const { router, screen } = await openApp();
  explainDisconnections(router);
  explainDisconnections(router);
  // Two errors arrive while at most one alert should stand: a single click must bring the focus
  // back to Trains. The later error then shows that the alert isn't suppressed for good.
  for (const _ of [1, 2]) authenticationSdk().sessionErrors.add(new SdkError('disconnectedError'));
  await screen.getByRole('button', { name: 'Continuer' }).click();
  await expect.element(screen.getByRole('heading', { name: 'Trains' })).toHaveFocus();

  authenticationSdk().sessionErrors.add(new SdkError('disconnectedError'));
  await expect.element(screen.getByRole('alertdialog')).toBeVisible();
});

test('an error inside a page says what the backend has to tell, if anything', () => {
  // Details of a single space count as none, since they are trimmed before the check.
  const withDetails = (details: string) => new SdkError('serverError', refusal('X').rebuild({ details }));
  const general = "Désolé, une erreur s'est produite. Veuillez réessayer plus tard.";
  expect([withDetails('Fermé'), withDetails(' '), new Error('x')].map(toFrontErrorTitle)).toEqual([
    'Fermé',
    general,
    general,
  ]);
});
