import type { ReactNode } from 'react';
import { ButtonsGroup } from '#/design_system/widgets/forms/buttons_group';
import { Illustration } from '#/design_system/widgets/icons/illustration';
import css from './error_view.module.css';

type Props = {
  title: string;
  text?: string | undefined;
  illustration?: string;
  /** Takes the place of a page's content, rather than a part of it. */
  isPage?: boolean;
  /** Buttons that lead on; while one works, the others wait. */
  children?: ReactNode;
};

/** Stands where there is nothing to show, and says why. */
export function ErrorView({ title, text, illustration = 'system_error', isPage = false, children }: Props) {
  return (
    <section className={css.error} data-page={isPage}>
      <Illustration name={illustration} />
      <h2>{title}</h2>
      {text && <p>{text}</p>}
      {children && <ButtonsGroup>{children}</ButtonsGroup>}
    </section>
  );
}
