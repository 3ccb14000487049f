import { genericError } from '#/design_system/widgets/components/alert';
import type { Router } from '#/platform/router/router';

/** Opens an address outside of the app. When that is not possible, the user is told so, and the answer is false. */
export async function tryLaunchUrl(address: string, router: Router): Promise<boolean> {
  if (URL.canParse(address) && launch(new URL(address))) return true;
  await router.push(genericError());
  return false;
}

function launch({ protocol, href }: URL): boolean {
  if (/^(javascript|data|blob):$/.test(protocol)) return false;
  if (!/^https?:$/.test(protocol)) {
    location.assign(href); // another app takes it, and this page stays
    return true;
  }
  const page = open(href, '_blank');
  if (page) page.opener = null;
  return page !== null;
}
