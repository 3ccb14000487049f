import { expect, test, vi } from 'vitest';
import { render } from 'vitest-browser-react';
import { Bubble } from './bubble';

test('addresses in a message are links, without their scheme and the sentence around them', async () => {
  const follow = vi.fn();
  const screen = await render(
    <Bubble
      from="bot"
      text="Voir https://railvo.example/a?b=1, (www.railvo.example) ou camille@railvo.example. Et javascript:alert(1)"
      onLink={follow}
    />,
  );
  const links = screen.getByRole('link');
  expect(links.elements().map(({ textContent }) => textContent)).toEqual([
    'railvo.example/a?b=1',
    'www.railvo.example',
    'camille@railvo.example',
  ]);
  for (const link of links.all()) await link.click();
  expect(follow.mock.calls.flat()).toEqual([
    'https://railvo.example/a?b=1',
    'https://www.railvo.example',
    'mailto:camille@railvo.example',
  ]);
});
