import { expect, test, vi } from 'vitest';
import { render } from 'vitest-browser-react';
import { isInView } from '#test/in_view';
import { WeeklyChoice } from './weekly_choice';

const days = ['Lundi', 'Mardi', 'Mercredi', 'Jeudi', 'Vendredi', 'Samedi', 'Dimanche'].map((spoken, index) => ({
  label: `${spoken.slice(0, 3)}. ${index + 11} mai`,
  spoken: `${spoken} ${index + 11} mai`,
  price: spoken === 'Vendredi' ? undefined : `${index + 20} €`,
}));

test('the selected day is in view, another is selected at once, and one with a price can be asked for again', async () => {
  const [onSelect, onReselect] = [vi.fn(), vi.fn()];
  const screen = await render(<WeeklyChoice days={days} selected={3} onSelect={onSelect} onReselect={onReselect} />);
  const day = (name: string) => screen.getByRole('button', { name });
  await expect.poll(() => isInView(day('Mercredi 13 mai, 22 €').element())).toBe(true);
  await expect.poll(() => isInView(day('Jeudi 14 mai, 23 €').element())).toBe(true);

  await day('Jeudi 14 mai').click();
  expect(onReselect).toHaveBeenCalledExactlyOnceWith(3);

  await day('Vendredi 15 mai').click();
  await expect.element(day('Vendredi 15 mai')).toHaveAttribute('aria-pressed', 'true');
  await expect.element(screen.getByRole('status')).toHaveTextContent('Résultats pour le Vendredi 15 mai, sélectionné');
  expect(onSelect).toHaveBeenCalledExactlyOnceWith(4);

  await day('Vendredi 15 mai').click();
  expect(onReselect).toHaveBeenCalledOnce();
});
