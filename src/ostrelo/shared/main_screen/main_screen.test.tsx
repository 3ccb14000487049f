/*
 * Renders the main screen in a browser with a real router, but with bare pages in the place of the
 * first two tabs' screens. The tests act on the SDKs from outside, as the backend or a chat would,
 * and look for the outcome by role and name.
 */
import { expect, test } from 'vitest';
import { render } from 'vitest-browser-react';
import { Page } from '#/design_system/widgets/navigation/page';
import { Sheet } from '#/design_system/widgets/navigation/sheet';
import { CartScreenRoute, HomeScreenRoute, MainScreenRoute, TripsAndTicketsScreenRoute } from '#/ostrelo/pages';
import { flow, modal } from '#/platform/router/page';
import { createRouter } from '#/platform/router/router';
import { RouterView } from '#/platform/router/view';
import { cartSdk } from '#/sdk/cart_sdk';
import { inAppChatSdk } from '#/sdk/in_app_chat_sdk';
import { localInAppChatStorage } from '#/sdk/local_in_app_chat_storage';
import type { Cart } from '#/sdk_model/cart/cart';
import { ChatInAppConversation } from '#/sdk_model/home/chat_in_app_conversation';
import { expectAccessible } from '#test/accessible';

/**
 * Has the shape of a dynamic import, a module with a component as its default, because that is
 * what a page's loader resolves to.
 */
const screenOf = (title: string) => async () => ({ default: () => <Page title={title} /> });
const HomeTab = flow('');
const TripsTab = flow('trips');
const Rules = modal(screenOf('Règles'));

// Changes the shared route objects themselves, so it has to happen before `open` makes a router
// that loads them.
HomeScreenRoute.spec.screen = screenOf('Accueil');
TripsAndTicketsScreenRoute.spec.screen = screenOf('Mes billets');

async function open() {
  const tabs = [
    [HomeTab, HomeScreenRoute, CartScreenRoute],
    [TripsTab, TripsAndTicketsScreenRoute],
  ] as const;
  const pages = { MainScreenRoute, HomeScreenRoute, TripsAndTicketsScreenRoute, CartScreenRoute };
  const router = createRouter([[MainScreenRoute, ...tabs]], pages);
  await router.open('/');
  return { router, screen: await render(<RouterView router={router} Sheet={Sheet} />) };
}

test('the cart is at hand wherever it is of use, except below a sheet', async () => {
  const { router, screen } = await open();
  const cart = screen.getByRole('button', { name: 'panier' });
  const bar = screen.getByRole('navigation');
  // The button reads nothing but `items.length`, so two numbers can pass for a cart of two.
  cartSdk().notifyOfCartUpdate({ response: { items: [1, 2] } as unknown as Cart });
  await expect.element(cart).toBeVisible();
  await expectAccessible();

  // `Rules` isn't among the pages without a cart. The button goes because its container turns
  // inert below the sheet.
  void router.push(Rules());
  await expect.element(screen.getByRole('heading', { name: 'Règles' })).toHaveFocus();
  await expect.element(cart).not.toBeInTheDocument();
  await router.back();

  await screen.getByRole('button', { name: 'Billets' }).click();
  await expect.element(cart).toBeVisible();
  await screen.getByRole('button', { name: 'Voyager' }).click();
  // The cart's page is in the set that hides the button and isn't in the set that shows the bar,
  // so both go.
  await cart.click();
  await expect.element(cart).not.toBeInTheDocument();
  await expect.element(bar).not.toBeInTheDocument();
  // The cart lives in the SDK, not in the router or the view that `open` makes anew.
  cartSdk().clearCart();
});

test('the account’s tab counts the messages that wait there', async () => {
  // Stored before the screen opens, since the count is read once when the chat has loaded.
  await localInAppChatStorage().addConversation(
    new ChatInAppConversation({
      conversationId: 'c',
      conversationToken: 'secret',
      isAnonymous: true,
      messages: [],
      unreadMessagesCount: 3,
    }),
  );
  const { screen } = await open();
  const account = screen.getByRole('button', { name: 'Compte' });
  await expect.element(account).toHaveTextContent('3');
  // The badge drops to 0 on the event alone; the stored conversation isn't read again.
  inAppChatSdk().onAllMessagesWereRead.add();
  await expect.element(account).not.toHaveTextContent('3');
});
