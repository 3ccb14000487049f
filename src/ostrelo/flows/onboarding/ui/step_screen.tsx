import { useRef, useState } from 'react';
import { Button } from '#/design_system/widgets/forms/button';
import { i18n } from '#/i18n';
import { appError } from '#/ostrelo/core/errors/app_error';
import { useDeparture } from '#/ostrelo/shared/tutorial/departure';
import { MovingPicture } from '#/ostrelo/shared/tutorial/moving_picture';
import { TutorialTemplate } from '#/ostrelo/shared/tutorial/tutorial_template';
import type { Router } from '#/platform/router/router';
import { useLeaving, useRouter } from '#/platform/router/view';
import { log } from '#/sdk/log';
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
  /** Has the page stay after the answer, until the next press. */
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
  const { isLeaving, press, finish } = useDeparture(() => void leave());
  useLeaving(() => !canGoBack);

  const isOver = useRef(false);
  function goOn() {
    if (isOver.current) return;
    isOver.current = true;
    void onBoardingPilot.showStepAfter(router, step, steps);
  }

  /** Whatever goes wrong, the passenger goes on. */
  async function attempt(work?: (router: Router) => Promise<void>) {
    try {
      await work?.(router);
    } catch (error) {
      log('warn', `Issue during the onboarding step ${step}`, error);
      appError().reportError(error);
    }
  }

  async function leave() {
    setAsked(true);
    if (!isAsked) await attempt(ask);
    if (isAsked || !waits) goOn();
  }

  async function next() {
    if (!isLeaving) await attempt(prepare);
    // the system's question may have stayed without an answer
    if (isLeaving && isAsked) goOn();
    else press();
  }

  function skip() {
    if (isLeaving) return goOn();
    setAsked(true);
    press();
  }

  return (
    <TutorialTemplate
      title={title}
      description={description}
      picture={
        <MovingPicture picture={picture} duration={6000} pauseAt={pauseAt} isLeaving={isLeaving} onFinished={finish} />
      }
      progress={{ position: steps.indexOf(step), count: steps.length, onPress: () => void next() }}
      onSkip={canSkip ? skip : undefined}
    >
      <Button action={next}>{button}</Button>
    </TutorialTemplate>
  );
}
