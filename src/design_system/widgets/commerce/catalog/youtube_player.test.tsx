import { createRef } from 'react';
import { expect, test, vi } from 'vitest';
import { render } from 'vitest-browser-react';
import { videoIdOf, YoutubePlayer, type YoutubePlayerHandle } from './youtube_player';

test.each([
  ['https://www.youtube.com/watch?v=abc-DEF_123&t=4', 'abc-DEF_123'],
  ['https://youtu.be/abc-DEF_123?si=x', 'abc-DEF_123'],
  ['https://www.youtube.com/embed/abc-DEF_123', 'abc-DEF_123'],
  ['https://youtube.com.attacker.example/embed/abc-DEF_123', undefined],
  ['https://youtu.be/"><script>', undefined],
  ['', undefined],
])('the video of %s is %s', (address, id) => expect(videoIdOf(address)).toBe(id));

test('a video keeps playing while it takes the whole screen and gives it back', async () => {
  const player = createRef<YoutubePlayerHandle>();
  const screen = await render(<YoutubePlayer ref={player} address="https://youtu.be/abc-DEF_123" title="La carte" />);
  await screen.getByRole('button', { name: 'La carte' }).click();
  const frame = screen.getByTitle('La carte').element();
  expect(frame.getAttribute('src')).toMatch(/\/embed\/abc-DEF_123\?.*hl=fr/);

  player.current!.toggleFullScreen();
  await vi.waitFor(() => expect(document.fullscreenElement?.contains(frame)).toBe(true));
  player.current!.toggleFullScreen();
  await vi.waitFor(() => expect(document.fullscreenElement).toBe(null));
  expect(screen.getByTitle('La carte').element()).toBe(frame);
});
