import { RedirectionSuccess } from '#/sdk_model/home/redirection_success';
import { get } from './endpoint';

export const redirectionControllerApi = {
  genericRedirect: get('/api/v1/redirections?*', RedirectionSuccess),
};
