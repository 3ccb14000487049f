/*
 * Offers to create an account, to log in or to skip. Skipping goes through the departure and on to
 * the pilot's next step, while a successful login opens the main screen directly. The picture
 * tells the departure when it has finished.
 */
import { Button } from '#/design_system/widgets/forms/button';
import { ButtonsGroup } from '#/design_system/widgets/forms/buttons_group';
import { i18n } from '#/i18n';
import { AccountCreateEmailScreenRoute, LoginScreenRoute } from '#/ostrelo/pages';
import { mainScreenPilot } from '#/ostrelo/shared/main_screen/main_screen_pilot';
import { useDeparture } from '#/ostrelo/shared/tutorial/departure';
import { MovingPicture } from '#/ostrelo/shared/tutorial/moving_picture';
import { TutorialTemplate } from '#/ostrelo/shared/tutorial/tutorial_template';
import { useLeaving, useRouter } from '#/platform/router/view';
import { storageSdk } from '#/sdk/storage_sdk';
import { userSdk } from '#/sdk/user_sdk';
import type { OnBoardingStep } from '../logic/onboarding_steps';
import { onBoardingPilot } from '../onboarding_pilot';

/** Invites to sign in; the app can be used without. */
export default function AccountScreen({ steps }: { steps: readonly OnBoardingStep[] }) {
  const router = useRouter();
  const { isLeaving, press, finish } = useDeparture(() => void onBoardingPilot.showStepAfter(router, 'account', steps));
  // The same answer that `StepScreen` gives for a step without a way back.
  useLeaving(() => true);

  // A login that ends without a connected user leaves the passenger here, with the choices still
  // open.
  async function signIn() {
    // Stored before the login opens, so the onboarding counts as viewed even if the app is closed
    // during it.
    await storageSdk().onBoardingViewed.set(true);
    await router.push(LoginScreenRoute());
    // What the push gives back isn't looked at; the connection alone decides.
    if (userSdk().isUserConnected) void mainScreenPilot.showMainScreen(router);
  }

  return (
    <TutorialTemplate
      title={i18n('onboarding_account_title')}
      description={i18n('onboarding_account_content')}
      picture={
        <MovingPicture picture="handshake" duration={6000} pauseAt={0.6} isLeaving={isLeaving} onFinished={finish} />
      }
      onSkip={press}
    >
      <ButtonsGroup expand>
        <Button action={() => void router.push(AccountCreateEmailScreenRoute())}>
          {i18n('account_creation_action')}
        </Button>
        <Button kind="secondary" action={() => void signIn()}>
          {i18n('connect')}
        </Button>
      </ButtonsGroup>
    </TutorialTemplate>
  );
}
