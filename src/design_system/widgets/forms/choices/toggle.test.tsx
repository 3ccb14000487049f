import { expect, test, vi } from 'vitest';
import { render } from 'vitest-browser-react';
import { Toggle } from './toggle';

test('the whole row switches, unless the last change is still on its way', async () => {
  const onChange = vi.fn();
  const screen = await render(
    <Toggle checked={false} onChange={onChange}>
      Infos trafic
    </Toggle>,
  );
  await screen.getByText('Infos trafic').click();
  expect(onChange).toHaveBeenCalledExactlyOnceWith(true);

  await screen.rerender(
    <Toggle checked onChange={onChange} loading>
      Infos trafic
    </Toggle>,
  );
  await screen.getByText('Infos trafic').click();
  await expect.element(screen.getByRole('switch')).toBeChecked();
  expect(onChange).toHaveBeenCalledOnce();
});
