import { useRef } from 'react';
import { afterEach, expect, test } from 'vitest';
import { render } from 'vitest-browser-react';
import { page } from '#/platform/router/page';
import { createRouter } from '#/platform/router/router';
import { RouterView } from '#/platform/router/view';
import { useStatusBar } from './status_bar';

const screenOf = (background: string) => async () => ({
  default() {
    const header = useRef<HTMLHeadingElement>(null);
    useStatusBar(header);
    return (
      <h1 ref={header} style={{ background }}>
        Page
      </h1>
    );
  },
});
const Home = page('/', screenOf('var(--home-header)'));
const Trips = page('trips', screenOf('var(--background)'));

afterEach(() => void delete document.documentElement.dataset.theme);

test('the status bar has the colour of the page in view, in the theme in use', async () => {
  document.documentElement.dataset.theme = 'light';
  const meta = document.head.appendChild(document.createElement('meta'));
  meta.name = 'theme-color';
  const router = createRouter([Home, Trips], { Home, Trips });
  await router.open('/');
  await render(<RouterView router={router} Sheet={({ children }) => children} />);
  await expect.poll(() => meta.content).toBe('rgb(18, 121, 150)');
  void router.push(Trips());
  await expect.poll(() => meta.content).toBe('rgb(243, 243, 248)');
  document.documentElement.dataset.theme = 'dark';
  await expect.poll(() => meta.content).toBe('rgb(12, 19, 31)');
  await router.back();
  document.documentElement.dataset.theme = 'light';
  await expect.poll(() => meta.content).toBe('rgb(18, 121, 150)');
});
