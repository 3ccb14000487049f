import { expect, test } from 'vitest';
import { render } from 'vitest-browser-react';
import { heard } from './heard';
import { LegOverview } from './leg_overview';
import { itinerary } from './sample_trips';

const [walk, metro, wait, train] = itinerary.legs;

test('legs that do not fit are left out before the last one, and counted', async () => {
  const At = ({ width }: { width: number }) => (
    <div style={{ width }}>
      <LegOverview legs={[walk!, metro!, wait!, train!, metro!, train!, walk!]} />
    </div>
  );
  const screen = await render(<At width={240} />);
  await expect
    .poll(() => heard(screen.container))
    .toBe('Aperçu du trajet : À pied 12 minutes puis 4 autres étapes, puis À pied 12 minutes');
});

test('a leg that matters little is skipped, but never the last', async () => {
  const { container } = await render(<LegOverview legs={[wait!, train!, walk!.rebuild({ isVisible: false })]} />);
  expect(heard(container)).toBe('Aperçu du trajet : Train puis À pied 12 minutes');
});
