import type { ComponentType } from 'react';
import { afterEach, expect, test } from 'vitest';
import { render } from 'vitest-browser-react';
import { userEvent } from 'vitest/browser';
import { modal, page } from '#/platform/router/page';
import { createRouter } from '#/platform/router/router';
import { RouterView, useRouter } from '#/platform/router/view';
import { Page } from './page';
import { SampleApp } from './sample_app';
import { Sheet } from './sheet';

const root = document.documentElement;
afterEach(() => root.style.removeProperty('--text-scale'));

const Home = () => <Page title="Accueil" />;
const open = (...screens: ComponentType[]) => render(<SampleApp screens={screens} />);
const lines = (count: number) =>
  Array.from({ length: count }, (_, index) => (
    <p key={index}>
      <a href={`#${index}`}>Train {index}</a>
    </p>
  ));
const box = (element: Element) => element.getBoundingClientRect();

test('the title has the focus, and the arrow leads back to the page before', async () => {
  const screen = await open(Home, () => <Page title="AR" spokenTitle="Aller-retour" />);
  await expect.element(screen.getByRole('heading', { name: 'Aller-retour' })).toHaveFocus();
  await screen.getByRole('button', { name: 'Retour à la page précédente' }).click();
  await expect.element(screen.getByRole('heading', { name: 'Accueil' })).toHaveFocus();
  await expect.element(screen.getByRole('button')).not.toBeInTheDocument();
});

test('from a page that a link has opened alone, the arrow leads home', async () => {
  const pages = {
    Start: page('/', async () => ({ default: Home })),
    Terms: page('/terms', async () => ({ default: () => <Page title="Conditions" /> })),
  };
  const router = createRouter(Object.values(pages), pages);
  await router.navigate(pages.Terms());
  const screen = await render(<RouterView router={router} Sheet={Sheet} />);
  await screen.getByRole('button', { name: 'Retour à la page précédente' }).click();
  await expect.element(screen.getByRole('heading', { name: 'Accueil' })).toHaveFocus();
});

test('a way out in words takes the place of the arrow', async () => {
  const screen = await open(Home, () => <Page title="Recherche" closeLabel="Annuler" />);
  await expect.element(screen.getByRole('button')).toHaveAccessibleName('Annuler');
  await screen.getByRole('button').click();
  await expect.element(screen.getByRole('heading', { name: 'Accueil' })).toBeVisible();
});

test('what is pinned and what has the focus stay clear of the bar, however many lines its title takes', async () => {
  root.style.setProperty('--text-scale', '2');
  const screen = await open(() => (
    <Page title="Modifier mes informations personnelles" pinned={<p>Épinglé</p>}>
      {lines(40)}
    </Page>
  ));
  const title = screen.getByRole('heading').element();
  const pinned = screen.getByText('Épinglé').element();
  const page = screen.getByRole('main').element();
  page.scrollTo(0, page.scrollHeight);
  expect(box(title).height).toBeGreaterThan(70);
  await expect.poll(() => box(pinned).top - box(title).bottom).toBeGreaterThanOrEqual(0);

  screen.getByRole('link', { name: 'Train 20' }).element().focus();
  for (let step = 0; step < 15; step++) {
    await userEvent.tab({ shift: true });
    expect(box(document.activeElement!).top).toBeGreaterThanOrEqual(box(pinned).bottom);
  }
});

test('the last line can be read above the bar of tabs, with and without a footer', async () => {
  const bar = { '--bar-height': '56px' };
  for (const footer of [undefined, <p key="footer">Pied</p>]) {
    const screen = await render(
      <div style={bar}>
        <SampleApp
          screens={[
            () => (
              <Page title="Billets" footer={footer}>
                {lines(40)}
              </Page>
            ),
          ]}
        />
      </div>,
    );
    const page = screen.getByRole('main').element();
    page.scrollTo(0, page.scrollHeight);
    const edge = footer ? box(screen.getByText('Pied').element()).top : box(page).bottom - 56;
    expect(box(screen.getByText('Train 39').element()).bottom).toBeLessThanOrEqual(edge);
    expect(box(screen.getByText('Train 39').element()).bottom).toBeGreaterThan(edge - 60);
    await screen.unmount();
  }
});

test('the title gives way to a header until that has left', async () => {
  const screen = await open(() => (
    <Page title="Lyon" header={<p style={{ height: 200 }}>Deux voyageurs</p>}>
      {lines(40)}
    </Page>
  ));
  const page = screen.getByRole('main').element();
  const opacity = () => getComputedStyle(screen.getByRole('heading').element().parentElement!).opacity;
  await expect.poll(opacity).toBe('0');
  page.scrollTo({ top: 300, behavior: 'instant' });
  await expect.poll(opacity).toBe('1');
});

test('in a sheet a page can be closed, in its own words too', async () => {
  const Offers = modal<void, string>(async () => ({
    default: () => (
      <Page title="Offres" closeLabel="Plus tard">
        {lines(40)}
      </Page>
    ),
  }));
  const screen = await open(() => {
    const router = useRouter();
    return (
      <Page title="Accueil">
        <button onClick={() => void router.push(Offers())}>Voir les offres</button>
      </Page>
    );
  });
  await screen.getByRole('button').click();
  await expect.element(screen.getByRole('heading', { name: 'Offres' })).toHaveFocus();
  await screen.getByRole('button', { name: 'Plus tard' }).click();
  await expect.element(screen.getByRole('heading', { name: 'Offres' })).not.toBeInTheDocument();
});
