import { expect, test } from 'vitest';
import { render } from 'vitest-browser-react';
import { isInView } from '#test/in_view';
import { composition } from './sample_trips';
import { TrainComposition } from './train_composition';

const picture = `data:image/svg+xml,${encodeURIComponent('<svg xmlns="http://www.w3.org/2000/svg" width="840" height="48"/>')}`;
const withPictures = (...addresses: string[]) =>
  composition.rebuild({
    vehiclesComposition: composition.vehiclesComposition.map((vehicle, index) =>
      vehicle.rebuild({ pictureUrl: addresses[index] }),
    ),
  });

test('the car of the passenger comes into view', async () => {
  const screen = await render(<TrainComposition composition={composition} />);
  await expect.poll(() => isInView(screen.getByText('7', { exact: true }).element())).toBe(true);
});

test('the pictures of a train take the place of its drawing only when all of them are there', async () => {
  const screen = await render(<TrainComposition composition={withPictures(picture, 'data:,broken')} />);
  const pictures = () => screen.container.querySelectorAll('img').length;
  await new Promise((done) => setTimeout(done, 200));
  expect(pictures()).toBe(0);
  await screen.rerender(<TrainComposition composition={withPictures(picture, picture)} />);
  await expect.poll(pictures).toBe(2);
  await expect.poll(() => isInView(screen.getByText('7', { exact: true }).element())).toBe(true);
});
