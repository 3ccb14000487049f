import { useState } from 'react';
import { Button } from '#/design_system/widgets/forms/button';
import { i18n } from '#/i18n';
import { useDeparture } from '#/ostrelo/shared/tutorial/departure';
import { MovingPicture } from '#/ostrelo/shared/tutorial/moving_picture';
import { TutorialTemplate } from '#/ostrelo/shared/tutorial/tutorial_template';
import type { Router } from '#/platform/router/router';
import { useLeaving, useRouter } from '#/platform/router/view';
import type { OnBoardingStep } from '../logic/onboarding_steps';
import { onBoardingPilot } from '../onboarding_pilot';

type Props = {
  step: OnBoardingStep;
  steps: readonly OnBoardingStep[];
  title: string;
  description: string;
  picture: string;
  /** The part of its six seconds after which the picture waits. */
  pauseAt: number;
  button?: string;
  /** Comes before the picture leaves. */
  prepare?: (router: Router) => Promise<void>;
  /** Comes after that. */
  ask?: (router: Router) => Promise<void>;
  /** Leaves the page standing after that, until the next press. */
  waits?: boolean;
  canGoBack?: boolean;
  /** Whether the passenger may go on without being asked. */
  canSkip?: boolean;
};

/** A step that tells of one thing, asks for what that needs, and leads to the next. */
export function StepScreen({ step, steps, title, description, picture, pauseAt, ...props }: Props) {
  const { button = i18n('next'), prepare, ask, waits = false, canGoBack = false, canSkip = false } = props;
  const router = useRouter();
  const [isAsked, setAsked] = useState(!ask);
  const { isFinishing, press, finish } = useDeparture(async () => {
    if (!isAsked) await ask!(router);
    setAsked(true);
    if (waits && !isAsked) return false;
    return onBoardingPilot.showStepAfter(router, step, steps);
  });
  useLeaving(() => !canGoBack);

  async function next() {
    if (!isFinishing) await prepare?.(router);
    await press();
  }
  function skip() {
    setAsked(true);
    void press();
  }

  return (
    <TutorialTemplate
      title={title}
      description={description}
      picture={
        <MovingPicture
          picture={picture}
          duration={6000}
          pauseAt={pauseAt}
          isFinishing={isFinishing}
          onFinished={() => void finish()}
        />
      }
      progress={{ position: steps.indexOf(step), count: steps.length, onPress: () => void next() }}
      onSkip={canSkip ? skip : undefined}
    >
      <Button action={next}>{button}</Button>
    </TutorialTemplate>
  );
}
