import { useState } from 'react';
import { expect, test } from 'vitest';
import { render } from 'vitest-browser-react';
import { HourPicker } from './wheel_picker';

function Hour() {
  const [hour, setHour] = useState(23);
  return <HourPicker value={hour} onChange={setHour} />;
}

test('the wheel of hours goes round both ways, and obeys the list that keys open', async () => {
  const screen = await render(<Hour />);
  const list = screen.getByRole('combobox', { name: 'Sélectionner l’heure' });
  const wheel = list.element().nextElementSibling!;
  const row = wheel.firstElementChild!.clientHeight;
  await expect.element(list).toHaveDisplayValue('23');

  wheel.scrollBy({ top: row });
  await expect.element(list).toHaveDisplayValue('00');
  wheel.scrollBy({ top: -2 * row });
  await expect.element(list).toHaveDisplayValue('22');

  await list.selectOptions('08');
  await expect.poll(() => Math.round(wheel.scrollTop / row) % 24).toBe(8);
});
