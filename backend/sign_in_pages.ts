import { randomUUID } from 'node:crypto';
import { Hono } from 'hono';
import { html } from 'hono/html';
import type { State } from './state';

/** What the passenger sees of signing in and out. Any e-mail address has an account. */
export function signInPages(state: State): Hono {
  const app = new Hono();
  app.get('/api/v1/authenticate', (context) => {
    const { redirectUri = '/', loginHint = '', email } = context.req.query();
    if (email) {
      const code = randomUUID();
      state.data.codes[code] = email;
      state.save();
      return context.redirect(`${redirectUri}?code=${code}`);
    }
    return context.html(html`
      <!doctype html>
      <html lang="fr">
        <meta name="viewport" content="width=device-width" />
        <title>Se connecter</title>
        <body style="font: 1rem system-ui; max-width: 24rem; margin: 3rem auto; padding: 1rem">
          <h1>Se connecter</h1>
          <form>
            <input type="hidden" name="redirectUri" value="${redirectUri}" />
            <label>Adresse e-mail <input type="email" name="email" value="${loginHint}" required autofocus /></label>
            <button>Continuer</button>
          </form>
        </body>
      </html>
    `);
  });
  app.get('/sign-out', (context) => context.redirect(context.req.query('redirectUri') || '/'));
  return app;
}
