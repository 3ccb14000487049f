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
  /** What leads on. */
  children: ReactNode;
};

/** One thing of the app, in a picture and a few words. */
export const TutorialContent = ({
  as: Heading = 'h2',
  title,
  description,
  picture,
  progress,
  children,
}: Props & { as?: 'h1' | 'h2' }) => (
  <div className={css.content}>
    <div className={css.stage}>{picture}</div>
    <Heading tabIndex={-1}>{title}</Heading>
    <p>{description}</p>
    <div className={css.actions} data-centred={!progress}>
      {progress && (
        <Bullets {...progress} label={i18n('accessibility_tutorialIndicator', progress.position + 1, progress.count)} />
      )}
      {children}
    </div>
  </div>
);

/** The same as a page of its own. */
export const TutorialTemplate = ({ onSkip, ...content }: Props & { onSkip?: (() => void) | undefined }) => (
  <main className={css.page}>
    <TutorialContent as="h1" {...content} />
    {onSkip && (
      <div className={css.skip}>
        <LinkButton action={onSkip}>{i18n('onboarding_skip')}</LinkButton>
      </div>
    )}
  </main>
);
