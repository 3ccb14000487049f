import type { ComponentProps } from 'react';
import { AlertPanel } from '#/design_system/widgets/components/alert';
import css from './gate.module.css';

/** A page with nothing but a question, and no way around it. */
export const Gate = (question: ComponentProps<typeof AlertPanel>) => (
  <main className={css.gate}>
    <AlertPanel {...question} />
  </main>
);
