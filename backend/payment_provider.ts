import { randomUUID } from 'node:crypto';
import { Hono } from 'hono';

/** How the bank will take a payment with a card. Any other code than these means that it pays. */
const outcomes = {
  '003': 'asksBuyer',
  '013': 'refusesBuyer',
  '051': 'refuses',
  '054': 'refusesForGood',
  '099': 'givesNoToken',
} as const;
type Outcome = (typeof outcomes)[keyof typeof outcomes] | 'pays';

const outcomeOf = (code: string): Outcome =>
  Object.hasOwn(outcomes, code) ? outcomes[code as keyof typeof outcomes] : 'pays';

/** What a token was given for: the card itself stays with the provider. */
export const outcomeOfToken = (token: string): Outcome => outcomeOf(token.slice(0, 3));

/**
 * Plays the provider that turns a card into a token. The code of the outcome stands in the third group of the card's
 * number, as in 4999 0000 0003 0002, and for a saved card in its security code.
 */
export function paymentProvider(): Hono {
  const app = new Hono();
  app.post('/token', async (context) => {
    const { cardNumber, cardCSCValue }: Record<string, string | undefined> = await context.req.json();
    const code = (cardNumber?.replaceAll(' ', '').slice(9, 12) ?? cardCSCValue ?? '').padStart(3, '0');
    if (outcomeOf(code) === 'givesNoToken') return context.json({ responseCode: '99' });
    return context.json({ responseCode: '00', paymentToken: `${code}-${randomUUID()}` });
  });
  return app;
}
