import { matchAll, plant, split } from '#/platform/router/tree';
import { promoPages } from './pages';

/** The pages of offers keep the market that the web site has in their paths. */
const offers = plant(Object.values(promoPages));

/** The app's own path for a link that follows the operator's web site. What comes behind the path stays as it is. */
export function pathOf(link: string): string {
  const end = /[?#]|$/.exec(link)!.index;
  const path = link.slice(0, end);
  const isOffer = matchAll(offers, split(path)) !== undefined;
  const own = isOffer ? path : path.replace(/\/[a-z]{2}-[a-z]{2}\//gi, '/');
  return own.replaceAll('/app/', '/').replaceAll('/home/', '/') + link.slice(end);
}
