import { service } from '#/platform/service';
import {
  PomviAgentAuthRequest,
  type PomviAuthenticateSuccess,
  PomviRecipientAuthRequest,
} from '#/sdk_model/account/staff_travel_account';
import { pomviControllerApi as api } from './api/pomvi_controller_api';
import type { SdkResponse } from './sdk_response';
import { userSdk } from './user_sdk';

/** Staff-travel fares: for railway staff, and for those whom they may take along. */
export class PomviSdk {
  authenticateRecipient = (agentId: string) =>
    this.#keep(api.recipientAuthenticate(new PomviRecipientAuthRequest({ agentId })));
  authenticateAgent(agentId: string, needTokenId: boolean, password: string) {
    const request = new PomviAgentAuthRequest({ agentId, needTokenId, password });
    const isSignedIn = !!userSdk().state.accountToken;
    return this.#keep(isSignedIn ? api.agentAuthenticate(request) : api.anonymousAuthenticate(request));
  }
  updateRecipientLinkedTravelClass = (linkedClass: 'first' | 'second') =>
    this.#keep(api.updateRecipientLinkedTravelClass({ classCode: linkedClass === 'first' ? '1' : '2' }));

  /** Forgets the profile on the device whatever the backend says. */
  async logout() {
    const answer = await api.logoutPomvi();
    await userSdk().logoutPomvi();
    return answer;
  }

  async #keep(asked: Promise<SdkResponse<PomviAuthenticateSuccess>>): Promise<SdkResponse<PomviAuthenticateSuccess>> {
    const answer = await asked;
    if (answer.response) await userSdk().updatePomvi(answer.response.pomvi);
    return answer;
  }
}

export const pomviSdk = service(() => new PomviSdk());
