import { expect, test, vi } from 'vitest';
import { render } from 'vitest-browser-react';
import { Sheet } from '#/design_system/widgets/navigation/sheet';
import { page } from '#/platform/router/page';
import { createRouter } from '#/platform/router/router';
import { RouterView } from '#/platform/router/view';
import { RichText } from './rich_text';

const attacks = [
  '<script>globalThis.attacked()</script>',
  '<img src="x" onerror="attacked()">',
  '<svg><script>attacked()</script><animate onbegin="attacked()" attributeName="x" dur="1s"/></svg>',
  '<iframe srcdoc="<script>parent.attacked()</script>"></iframe>',
  '<b onclick="attacked()" style="background:url(javascript:attacked())">gras</b>',
  '<a href="javascript:attacked()">lien</a>',
  '<a href=" java&#10;script:attacked()">lien</a>',
  '<details open ontoggle="attacked()">détail</details>',
  '<math><mtext><table><mglyph><style><!--</style><img title="--&gt;&lt;img src=1 onerror=attacked()&gt;">',
  '<form action="javascript:attacked()"><button>envoyer</button></form>',
];

test('HTML keeps its form and its links, and runs no script', async () => {
  const attacked = vi.fn();
  Object.assign(globalThis, { attacked });
  const onLink = vi.fn();
  const html = `<h1>Titre</h1><ul><li>Un <b>point</b></li></ul><a href="https://example.com/a">conditions</a>${attacks.join('')}`;
  const Home = page('/', async () => ({ default: () => <RichText html={html} onLink={onLink} /> }));
  const router = createRouter([Home], { Home });
  await router.open('/');
  const screen = await render(<RouterView router={router} Sheet={Sheet} />);

  await expect.element(screen.getByRole('heading', { name: 'Titre', level: 2 })).toBeVisible();
  await expect.element(screen.getByRole('listitem')).toHaveTextContent('Un point');
  await screen.getByRole('link').click();
  expect(onLink).toHaveBeenCalledExactlyOnceWith('https://example.com/a');

  for (const element of screen.container.querySelectorAll<HTMLElement>('section *')) {
    element.click();
    expect(element.getAttributeNames().filter((name) => !['class', 'tabindex', 'href'].includes(name))).toEqual([]);
  }
  expect(screen.container.querySelector('script, img, svg, iframe, form, math, style')).toBe(null);
  await new Promise((done) => setTimeout(done, 100));
  expect(attacked).not.toHaveBeenCalled();
});
