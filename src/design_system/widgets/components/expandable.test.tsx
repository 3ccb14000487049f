import { expect, test } from 'vitest';
import { render } from 'vitest-browser-react';
import { Expandable } from './expandable';

test('what is folded takes no room and no focus; unfolded it comes into view', async () => {
  const Details = ({ open }: { open: boolean }) => (
    <div style={{ height: 200, overflow: 'auto' }}>
      <div style={{ height: 190 }} />
      <Expandable open={open} scrollIntoView>
        <button type="button" style={{ height: 100 }}>
          Détail
        </button>
      </Expandable>
    </div>
  );
  const screen = await render(<Details open={false} />);
  const scroller = screen.container.firstElementChild!;
  expect(scroller.scrollHeight).toBe(200);
  await expect.element(screen.getByRole('button')).not.toBeInTheDocument();

  await screen.rerender(<Details open />);
  await expect.element(screen.getByRole('button', { name: 'Détail' })).toBeVisible();
  await expect.poll(() => scroller.scrollTop).toBe(90);
});
