import { Avatar } from '#/design_system/widgets/commerce/travelers/avatar';
import { NavigationCard } from '#/design_system/widgets/shapes/navigation_card';
import { PomviAgentReauthenticateScreenRoute, PomviAgentReauthenticateScreenRouter } from '#/ostrelo/pages';
import { useRouter } from '#/platform/router/view';

type Props = { label: string; onLogin: () => void };

/** Has railway staff sign in again, as their fares ask for it from time to time. */
export function CardLoginPomvi({ label, onLogin }: Props) {
  const router = useRouter();

  async function login() {
    const page = PomviAgentReauthenticateScreenRouter(PomviAgentReauthenticateScreenRoute());
    if (await router.push(page)) onLogin();
  }

  return <NavigationCard title={label} leading={<Avatar type="agent" />} onPress={() => void login()} />;
}
