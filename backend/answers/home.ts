/*
 * Fills the home screen with legal links and the next trip, and answers its favorites and news
 * with empty lists. The next trip is the one part that depends on what the device sends.
 */
import { DisplayLegalBlock } from '#/sdk_model/account_pages/display_legal_block';
import {
  HomeFavoritesPreviewOutput,
  PreviewFavoriteItinerariesResult,
  PreviewFavoriteStationBoardResult,
} from '#/sdk_model/home/favourites_previews';
import { HomeOutput } from '#/sdk_model/home/home_output';
import { HotNewsSuccess } from '#/sdk_model/home/hot_news_and_home_image';
import type { Answers } from '../app';
import { siteLink } from './legal';
import { nextTripOf } from './trips';

export const home: Answers = {
  // The body is split from the rest of the call because nextTripOf takes them separately. The
  // answer waits for that lookup, so if it fails the legal links are not sent either.
  async getHomeComponents({ body, ...call }) {
    const { legal } = call.labels.texts;
    return new HomeOutput({
      legalBlock: new DisplayLegalBlock({
        legalInformationLink: siteLink(legal.imprint, 'mentions-legales'),
        offersPresentationConditionsLink: siteLink(legal.offers, 'offres'),
        paymentMethodsLink: siteLink(legal.paymentMeans, 'paiement'),
        personalDataUsePolicyLink: siteLink(legal.personalData, 'donnees-personnelles'),
        privacyPolicyLink: siteLink(legal.privacy, 'confidentialite'),
        railPassengersRightsLink: siteLink(legal.passengerRights, 'droits-des-voyageurs'),
        termOfUseLink: siteLink(legal.terms, 'cgu'),
        title: legal.title,
      }),
      nextTrip: await nextTripOf(body, call),
      proximityNetworkOutputs: [],
    });
  },

  // No favorites are kept here, so both previews are empty and the incitement stays hidden.
  getHomeFavoritesPreview: () =>
    new HomeFavoritesPreviewOutput({
      previewFavoriteItinerariesResult: new PreviewFavoriteItinerariesResult({
        previewRegularItineraries: [],
        showIncitement: false,
      }),
      previewFavoriteStationBoardResult: new PreviewFavoriteStationBoardResult({ previewStationBoards: [] }),
    }),

  getHotNews({ keepFor }) {
    // The list is the same for everyone, which is why this answer can be kept for a while.
    keepFor(300);
    return new HotNewsSuccess({ hotNews: [] });
  },
};
