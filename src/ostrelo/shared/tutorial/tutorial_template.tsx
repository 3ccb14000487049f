import type { ReactNode } from 'react';
import { LinkButton } from '#/design_system/widgets/forms/link_button';
import { Bullets } from '#/design_system/widgets/navigation/bullets';
import { i18n } from '#/i18n';
import css from './tutorial_template.module.css';

type Props = {
  title: string;
  description: string;
  /** A `MovingPicture`. */
  picture: ReactNode;
  /** Which of several such pages this is, from 0. A press on it leads on. */
  progress?: { position: number; count: number; onPress: () => void } | undefined;
  onSkip?: (() => void) | undefined;
  /** What leads on. */
  children: ReactNode;
};

/** A page that shows one thing of the app, in a picture and a few words. */
export const TutorialTemplate = ({ title, description, picture, progress, onSkip, children }: Props) => (
  <main className={css.page}>
    <div className={css.stage}>{picture}</div>
    <h1 tabIndex={-1}>{title}</h1>
    <p>{description}</p>
    <div className={css.actions} data-centred={!progress}>
      {progress && (
        <Bullets {...progress} label={i18n('accessibility_tutorialIndicator', progress.position + 1, progress.count)} />
      )}
      {children}
    </div>
    {onSkip && (
      <div className={css.skip}>
        <LinkButton action={onSkip}>{i18n('onboarding_skip')}</LinkButton>
      </div>
    )}
  </main>
);
