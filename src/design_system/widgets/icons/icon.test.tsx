import { expect, test } from 'vitest';
import { render } from 'vitest-browser-react';
import { Icon } from './icon';

test('an icon that a component names is there without a request, any other in the sheet of its family', async () => {
  const fromBackend = `Transports/${'rer_a'}` as const;
  const screen = await render(
    <>
      <Icon name="Transports/bus" label="Bus" />
      <Icon name={fromBackend} label="RER A" />
    </>,
  );
  const addressOf = (name: string) =>
    screen.getByRole('img', { name }).element().firstElementChild!.getAttribute('href')!.split('#');

  const [page, bus] = addressOf('Bus');
  expect(page).toBe('');
  expect(document.getElementById(bus!)?.querySelector('path')).toBeTruthy();

  const [sheet, rer] = addressOf('RER A');
  const drawn = new DOMParser().parseFromString(await (await fetch(sheet!)).text(), 'image/svg+xml');
  expect(drawn.getElementById(rer!)?.textContent).toBe('RERA');
});
