import { expect, test } from 'vitest';
import { render } from 'vitest-browser-react';
import { DoorToDoorTimelineDetail } from './door_to_door_timeline_detail';
import { heard } from './heard';
import { run } from './sample_trips';

const bare = run.rebuild({ composition: undefined });
const stops = run.lineDetailStops;
const openAt = (boarding: number) => {
  const lineDetailStops = Array.from({ length: 40 }, (_, index) => stops[index === boarding ? 2 : 1]!);
  return render(
    <div style={{ height: '100dvh', overflow: 'auto' }}>
      <DoorToDoorTimelineDetail run={bare.rebuild({ lineDetailStops })} onDisruptionsPress={() => {}} />
    </div>,
  );
};

test('opens where the passenger gets on, with the stop before in view', async () => {
  const screen = await openAt(30);
  const { top } = screen.getByText('Laval', { exact: true }).element().getBoundingClientRect();
  expect(top).toBeGreaterThan(60);
  expect(top).toBeLessThan(160);
});

test('stays at the top when that stop is in view already', async () => {
  const screen = await openAt(2);
  expect(screen.container.firstElementChild!.scrollTop).toBe(0);
});

test('each stop is one sentence after the other, and those without a change leave none empty', async () => {
  const { container } = await render(<DoorToDoorTimelineDetail run={bare} onDisruptionsPress={() => {}} />);
  const rows = Array.from(container.querySelectorAll('ol > li'), heard);
  expect(rows.slice(0, 3)).toEqual([
    'Arrêt. 17:21. Saint-Malo. Le train est ici.',
    'Arrêt. 18:47, Ancien horaire 18:35. Rennes. Voie 5.',
    'Arrêt. 19:26, Ancien horaire 19:14. Laval. Départ voie 2 au lieu de la voie 1.',
  ]);
});
