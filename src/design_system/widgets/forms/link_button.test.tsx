import { expect, test } from 'vitest';
import { render } from 'vitest-browser-react';
import { LinkButton } from './link_button';

test('a link that leads out of the app says so', async () => {
  const screen = await render(
    <>
      <LinkButton href="https://railvo.example/">Conditions</LinkButton>
      <LinkButton external action={() => {}}>
        Aide
      </LinkButton>
    </>,
  );
  await expect
    .element(screen.getByRole('link', { name: 'Conditions, lien externe' }))
    .toHaveAttribute('target', '_blank');
  await expect.element(screen.getByRole('link', { name: 'Aide, lien externe' })).toBeEnabled();
});
