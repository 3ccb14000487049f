import { useState } from 'react';
import { expect, test } from 'vitest';
import { render } from 'vitest-browser-react';
import { userEvent } from 'vitest/browser';
import { isInView } from '#test/in_view';
import { TabPanel, Tabs } from './tabs';

test('the arrow keys go round the tabs, and bring the selected one into view', async () => {
  const tabs = ['Lignes', 'Gares', 'Travaux', 'Perturbations', 'Plans du réseau'].map((title, index) => ({
    id: `traffic-${index}`,
    title,
  }));
  const Sample = () => {
    const [selected, setSelected] = useState('traffic-0');
    return (
      <>
        <Tabs label="Trafic" tabs={tabs} selected={selected} onSelect={setSelected} />
        <TabPanel tab={selected}>{`Contenu : ${selected}`}</TabPanel>
      </>
    );
  };
  const screen = await render(<Sample />);
  const last = screen.getByRole('tab', { name: 'Plans du réseau' });
  expect(isInView(last.element())).toBe(false);

  await screen.getByRole('tab', { name: 'Lignes' }).click();
  await userEvent.keyboard('{ArrowLeft}');
  await expect.element(last).toHaveFocus();
  await expect.poll(() => isInView(last.element())).toBe(true);
  await expect.element(screen.getByRole('tabpanel', { name: 'Plans du réseau' })).toHaveTextContent('traffic-4');

  await userEvent.keyboard('{ArrowRight}{ArrowRight}');
  await expect.element(screen.getByRole('tab', { name: 'Gares' })).toHaveAttribute('aria-selected', 'true');
});
