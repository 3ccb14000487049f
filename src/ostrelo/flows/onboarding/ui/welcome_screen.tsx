/*
 * Renders the first onboarding step and gives `StepScreen` a `prepare` function that deals with
 * consent. That function loads the consent service on demand, starts the consent platform, and
 * opens the notice on the given router only if consent has still to be collected.
 */
import { i18n } from '#/i18n';
import { consentPlatform } from '#/ostrelo/core/consent/consent_platform';
import type { Router } from '#/platform/router/router';
import type { OnBoardingStep } from '../logic/onboarding_steps';
import { StepScreen } from './step_screen';

export default function WelcomeScreen({ steps }: { steps: readonly OnBoardingStep[] }) {
  return (
    <StepScreen
      step="welcome"
      steps={steps}
      title={i18n('welcome_title')}
      description={i18n('welcome_content')}
      picture="train"
      pauseAt={0.75}
      button={i18n('discover')}
      prepare={askForConsent}
    />
  );
}

async function askForConsent(router: Router): Promise<void> {
  // Too much for the very first screen.
  const { consentService } = await import('#/ostrelo/core/consent/consent_service');
  await consentPlatform().start(); // a fast passenger is here before the services
  // Comes after the awaited start, so that the service decides on a platform that is running.
  if (consentService().shouldConsentBeCollected()) await consentService().showNotice(router);
}
