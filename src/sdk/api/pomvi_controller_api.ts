import {
  PomviAgentAuthRequest,
  PomviAuthenticateSuccess,
  PomviLogoutSuccess,
  PomviRecipientAuthRequest,
} from '#/sdk_model/account/staff_travel_account';
import { nothing } from '#/sdk_model/model';
import { post, remove } from './endpoint';

export const pomviControllerApi = {
  agentAuthenticate: post('/api/v1/pomvi/agent', PomviAgentAuthRequest, PomviAuthenticateSuccess),
  anonymousAuthenticate: post('/api/v1/pomvi/anonymous', PomviAgentAuthRequest, PomviAuthenticateSuccess),
  recipientAuthenticate: post('/api/v1/pomvi/recipient', PomviRecipientAuthRequest, PomviAuthenticateSuccess),
  updateRecipientLinkedTravelClass: post(
    '/api/v1/pomvi/recipient/linkedTravelClassCode/{classCode}',
    nothing,
    PomviAuthenticateSuccess,
  ),
  logoutPomvi: remove('/api/v1/pomvi/logout', PomviLogoutSuccess),
};
