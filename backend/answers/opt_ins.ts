/*
 * Reads and changes one passenger's notification choices, kept in the state as a list of ids per
 * owner. Both answers find that list through ownerOf, so a choice is read back under the key it
 * was written with.
 */
import { UpdateOptInAccountResponseSuccess } from '#/sdk_model/account/newsletters_and_opt_ins';
import { DisplayNotificationsPage } from '#/sdk_model/account_pages/consent_and_notification_pages';
import { DisplayOptIn, DisplayOptInAccountResponseSuccess } from '#/sdk_model/account_pages/opt_in_pages';
import { DisplayOptInsBlock } from '#/sdk_model/account_pages/preferences_blocks';
import type { Answers } from '../app';
import { ownerOf } from './trips';

/** What passengers want notifications on. */
export const optIns: Answers = {
  getOptIns({ labels, state, ...owner }) {
    const title = labels.texts.salesOpening.subject;
    // An owner with no stored list counts as not subscribed.
    const isActive = state.data.optIns[ownerOf(owner)]?.includes('SALES_OPENING') ?? false;
    const block = new DisplayOptInsBlock({
      optIns: [new DisplayOptIn({ id: 'SALES_OPENING', isActive, title })],
      title,
    });
    return new DisplayOptInAccountResponseSuccess({
      page: new DisplayNotificationsPage({ optInsBlock: [block], title }),
    });
  },

  updateOptIn({ body: { optIn, newState }, state, ...owner }) {
    // Taking the id out first keeps it unique in the list: switching it on twice still stores it
    // once, and switching it off is just this filtered list.
    const others = (state.data.optIns[ownerOf(owner)] ?? []).filter((other) => other !== optIn);
    state.data.optIns[ownerOf(owner)] = newState ? [...others, optIn] : others;
    state.save();
    return new UpdateOptInAccountResponseSuccess({ newState, optInId: optIn });
  },
};
