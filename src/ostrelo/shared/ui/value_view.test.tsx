import { expect, test } from 'vitest';
import { render } from 'vitest-browser-react';
import { page as browser } from 'vitest/browser';
import { ValueCubit } from '#/platform/state';
import { ValueView } from './value_view';

class Places extends ValueCubit<string> {
  answer!: (value: string) => void;
  fail!: (error: unknown) => void;
  load = () =>
    this.perform(async () => {
      const value = await new Promise<string>((answer, fail) => Object.assign(this, { answer, fail }));
      this.emit({ kind: 'value', value, refreshing: true });
    }).catch(() => {});
}

test('a value is announced by a loader, and stays while a newer one is on its way', async () => {
  const places = new Places();
  await render(<ValueView cubit={places}>{(place, isRefreshing) => `${place}${isRefreshing ? ' …' : ''}`}</ValueView>);
  expect(document.body).toHaveTextContent(/^$/);

  void places.load();
  await expect.element(browser.getByRole('progressbar')).toBeVisible();
  places.answer('Rennes');
  await expect.element(browser.getByText('Rennes', { exact: true })).toBeVisible();

  void places.load();
  await expect.element(browser.getByText('Rennes …')).toBeVisible();
  places.fail(new TypeError());
  await expect
    .element(browser.getByText("Désolé, une erreur s'est produite. Veuillez réessayer plus tard."))
    .toBeVisible();
});
