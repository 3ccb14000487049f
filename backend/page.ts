/*
 * Wraps a title and some content into a whole HTML document with its own small stylesheet. The
 * html tag escapes plain strings put into it, whereas content already made with html goes in as
 * markup.
 */
import { html } from 'hono/html';

type Content = ReturnType<typeof html>;

/** A plain page for a phone. */
export const pageOf = (language: string, title: string, content: Content): Content => html`
  <!doctype html>
  <html lang="${language}">
    <meta name="viewport" content="width=device-width" />
    <title>${title}</title>
    <style>
      body {
        font: 1rem system-ui;
        max-width: 24rem;
        margin: 3rem auto;
        padding: 1rem;
      }
      button,
      input {
        font: inherit;
        box-sizing: border-box;
        width: 100%;
        min-height: 3rem;
        margin: 0.25rem 0;
      }
    </style>
    <body>
      <h1>${title}</h1>
      ${content}
    </body>
  </html>
`;
