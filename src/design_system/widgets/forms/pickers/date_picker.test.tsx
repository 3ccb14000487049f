import { useState } from 'react';
import { expect, test } from 'vitest';
import { render } from 'vitest-browser-react';
import { userEvent } from 'vitest/browser';
import { DatePicker } from './date_picker';
import type { TravelDates } from './travel_hours';

const now = Temporal.Now.zonedDateTimeISO();
const monday = now.add({ days: 15 - now.dayOfWeek }).with({ hour: 8, minute: 0, second: 0 });
const spoken = (days: number) => {
  const date = new Date(monday.add({ days }).epochMilliseconds);
  return new RegExp(`^${date.toLocaleDateString('fr-FR', { dateStyle: 'full' })}`);
};

/** The day of either leg, counted from that Monday, and its hour. */
const write = ({ outward, inward }: TravelDates) =>
  [outward, inward]
    .flatMap((time) => time ?? [])
    .map((time) => `${monday.toPlainDate().until(time.toPlainDate()).days} ${time.hour}h`)
    .join(' - ');

function Screen() {
  const [dates, setDates] = useState<TravelDates>({ outward: monday });
  return (
    <>
      <output aria-label="Chosen">{write(dates)}</output>
      <DatePicker dates={dates} onChange={setDates} isInwardDismissible />
    </>
  );
}

test('a day and an hour are chosen for either leg, and the return can be taken away', async () => {
  const screen = await render(<Screen />);
  const chosen = screen.getByRole('status', { name: 'Chosen' });
  const day = (days: number) => screen.getByRole('button', { name: spoken(days) });
  await day(1).click();
  await screen.getByRole('button', { name: '10h' }).click();
  await expect.element(chosen).toHaveTextContent(/^1 10h$/);

  await screen.getByRole('button', { name: 'Retour Ajouter un retour' }).click();
  await expect.element(chosen).toHaveTextContent('1 10h - 1 11h');
  await day(0).click({ force: true });
  await expect.element(chosen).toHaveTextContent('1 10h - 1 11h');
  await day(4).click();
  await expect.element(day(4)).toHaveAccessibleName(/, Retour$/);
  await screen.getByRole('button', { name: '18h' }).click();
  await expect.element(chosen).toHaveTextContent('1 10h - 4 18h');

  await screen.getByRole('button', { name: 'Supprimer le retour' }).click();
  await expect.element(chosen).toHaveTextContent(/^1 10h$/);
});

test('keys move over the days and choose one', async () => {
  const screen = await render(<Screen />);
  const chosen = screen.getByRole('status', { name: 'Chosen' });
  screen
    .getByRole('button', { name: spoken(0) })
    .element()
    .focus();
  await userEvent.keyboard('{ArrowDown}{ArrowRight}{ArrowLeft}{ArrowLeft}{End}{Enter}');
  await expect.element(chosen).toHaveTextContent(/^6 6h$/);
});
