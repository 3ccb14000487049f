/*
 * Signs passengers in and out and tells who is signed in. A code is exchanged for a session, which
 * can then be renewed or closed by its refresh token. Signing in, renewing and asking for the
 * account all turn a session into the same account answer, which each wraps or converts as its
 * endpoint needs.
 */
import { AccountMeResponseSuccess, LogoutFrontResponse, UserAccountFound } from '#/sdk_model/account/session';
import { accountOf, hash } from '../accounts';
import type { Answers } from '../app';
import { Refusal } from '../refusal';
import { closeSession, lifetimeOf, openSession, renewSession } from '../sessions';
import type { Session } from '../state';
import { featureToggles } from './start_up';

export const session: Answers = {
  authenticate({ body, state }) {
    // The code is split off from the others and the rest is stored back, so a code works once. An
    // unknown one is refused before anything changes.
    const { [body.code]: email, ...codes } = state.data.codes;
    if (!email) throw new Refusal(400, { type: '/authentication/invalid-code' });
    state.data.codes = codes;
    return found(openSession(state, email));
  },
  reauthenticateV2: ({ body, state }) => found(renewSession(state, body.refreshToken)).toUserAccountFoundV2(),
  me({ session }) {
    if (!session) throw new Refusal(401, { type: '/authentication/missing-token' });
    return new AccountMeResponseSuccess(found(session));
  },
  // Encoding keeps a & or ? of the target address from being read as part of this one.
  logoutFront: ({ params }) =>
    new LogoutFrontResponse({ url: `/bff/sign-out?redirectUri=${encodeURIComponent(params.redirectUri ?? '')}` }),
  logoutBack({ body, state }) {
    closeSession(state, body.refreshToken);
    return {};
  },
};

/**
 * The three hashes differ because a different word goes before the address, and they stay the same
 * from one sign-in to the next.
 */
const found = ({ email, accountToken, refreshToken }: Session) =>
  new UserAccountFound({
    account: accountOf(email),
    emailHidden: hash(`hidden ${email}`),
    emailStrong: hash(`strong ${email}`),
    emailStronger: hash(`stronger ${email}`),
    expireIn: lifetimeOf(email),
    featuresToggleStatus: featureToggles,
    idToken: accountToken,
    refreshToken,
  });
