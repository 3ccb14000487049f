import '#/design_system/theme/fonts.css';
import { afterAll, expect, test } from 'vitest';
import { render } from 'vitest-browser-react';
import { findFlaws } from '#test/accessible';
import { componentNames, createGallery } from './gallery';

const { documentElement: root } = document;

afterAll(() => {
  delete root.dataset.theme;
  root.style.removeProperty('--text-scale');
});

test.each(componentNames)(
  '%s is accessible and whole in both themes and at both text sizes',
  async (name) => {
    const screen = await render(await createGallery([name]));
    await document.fonts.ready;
    const flaws: string[] = [];
    for (const theme of ['light', 'dark']) {
      for (const text of ['1', '2']) {
        root.dataset.theme = theme;
        root.style.setProperty('--text-scale', text);
        for (const sample of screen.container.querySelectorAll<HTMLElement>('[data-sample]')) {
          const found = await findFlaws(sample);
          flaws.push(...found.map((flaw) => `${sample.dataset.sample} (${theme}, text ×${text}): ${flaw}`));
        }
      }
    }
    expect(flaws).toEqual([]);
  },
  60_000,
);
