/*
 * Serves the sign-in form and the way out. One GET route does both steps: without an e-mail
 * address it shows the form, which submits to the same address, and with one it leads back to the
 * app with a code.
 */
import { randomUUID } from 'node:crypto';
import { Hono } from 'hono';
import { html } from 'hono/html';
import { pageOf } from './page';
import type { State } from './state';

/** What the passenger sees of signing in and out. Any e-mail address has an account. */
export function signInPages(state: State): Hono {
  const app = new Hono();
  app.get('/api/v1/authenticate', (context) => {
    const { redirectUri = '/', loginHint = '', email } = context.req.query();
    if (email) {
      const code = randomUUID();
      state.data.codes[code] = email;
      // Saved before the redirect, so the code is known when the app brings it.
      state.save();
      return context.redirect(`${redirectUri}?code=${code}`);
    }
    return context.html(
      pageOf(
        'fr',
        'Se connecter',
        html`
          <form>
            <input type="hidden" name="redirectUri" value="${redirectUri}" />
            <label>Adresse e-mail <input type="email" name="email" value="${loginHint}" required autofocus /></label>
            <button>Continuer</button>
          </form>
        `,
      ),
    );
  });
  // An empty redirectUri leads to the start page too.
  app.get('/sign-out', (context) => context.redirect(context.req.query('redirectUri') || '/'));
  return app;
}
