/*
 * Serves a page that shows the total of all bookings in a payment, and records the buyer's answer
 * in the shared state. Both routes find the payment by the id in the path and give a 404 unless it
 * is at the bank.
 */
import { Hono } from 'hono';
import { html } from 'hono/html';
import { amountOf } from './bookings';
import { Labels } from './labels';
import { pageOf } from './page';
import type { State } from './state';

/** Where the bank asks the buyer whether the payment is theirs. Both answers lead back to the app. */
export function bankPage(state: State): Hono {
  const app = new Hono();
  app.get('/:id', (context) => {
    const finalization = state.data.finalizations[context.req.param('id')];
    if (!finalization?.atBank) return context.notFound();
    const labels = Labels.accepted(context.req.header('accept-language'));
    const { title, accept, refuse } = labels.texts.bank;
    const total = finalization.bookings.reduce((sum, booking) => sum + amountOf(booking), 0);
    return context.html(
      pageOf(
        labels.language,
        title,
        html`
          <p>Railvo, ${labels.price(total)}</p>
          <form method="post">
            <button name="answer" value="accept">${accept}</button>
            <button name="answer" value="refuse">${refuse}</button>
          </form>
        `,
      ),
    );
  });
  app.post('/:id', async (context) => {
    const atBank = state.data.finalizations[context.req.param('id')]?.atBank;
    if (!atBank) return context.notFound();
    // Anything other than "accept" counts as a refusal. The answer is saved before the redirect,
    // and the 303 makes the browser fetch the return address with GET.
    atBank.isAccepted = (await context.req.parseBody()).answer === 'accept';
    state.save();
    return context.redirect(atBank.returnUrl, 303);
  });
  return app;
}
