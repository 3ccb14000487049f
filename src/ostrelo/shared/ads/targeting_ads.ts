/*
 * Builds the flat string maps by which an ad is chosen: one from the app's settings and the
 * account signed in, one from the trip being searched. Both first gather values that may be
 * missing, then pass them through `givenOf`, so a result holds strings only. Nothing is kept
 * between calls: the settings and the account are read afresh each time.
 */
import type { SearchTripParams } from '#/ostrelo/shared/search/search_trip_params';
import { appEnvironmentService } from '#/sdk/app_environment_service';
import { userSdk } from '#/sdk/user_sdk';

type Targeting = Readonly<Record<string, string>>;

/** What an ad is chosen by. What the page adds itself counts before the rest. */
export function getTargeting(pageName?: string, adDataLayer: Targeting = {}): Targeting {
  const { locale, isHorsProdOrDevMode } = appEnvironmentService();
  const { account } = userSdk().state;
  const known = {
    op: pageName,
    langue: locale.language,
    env: isHorsProdOrDevMode ? 'recette' : 'production',
    pays: locale.region,
    connexion: account ? '1' : '0',
    passag: account?.personalData.ageRank,
    carteFid: account?.loyaltyCard?.code,
    carte: account?.discountCards[0]?.code,
  };
  // The later spread wins, so an `op` in `adDataLayer` replaces the page name.
  return { ...givenOf(known), ...adDataLayer };
}

/** What an ad beside a search is chosen by. */
export function getODTargeting({ origin, destination, selectedTravelers: [traveler] }: SearchTripParams): Targeting {
  // `carteFid` and `carte` are keys of `getTargeting` too. Merged over its result, the first
  // traveler's cards replace those of the account, while a card that is missing here leaves the
  // account's in place.
  const known = {
    garedepart: origin?.kordelCode,
    villedepart: origin?.city,
    garearrivee: destination?.kordelCode,
    villearrivee: destination?.city,
    carteFid: traveler?.loyaltyCard?.code,
    carte: traveler?.discountCards[0]?.code,
  };
  return givenOf(known);
}

/**
 * Drops `undefined` alone: an empty string stays as a value.
 */
const givenOf = (known: Readonly<Record<string, string | undefined>>): Targeting =>
  Object.fromEntries(Object.entries(known).filter((entry): entry is [string, string] => entry[1] !== undefined));
