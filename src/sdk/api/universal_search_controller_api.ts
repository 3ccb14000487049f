import { RedirectionSuccess } from '#/sdk_model/home/redirection_success';
import { UniversalSearchRequest } from '#/sdk_model/places/search_suggestions_and_universal_search';
import { post } from './endpoint';

export const universalSearchControllerApi = {
  search: post('/api/v1/search', UniversalSearchRequest, RedirectionSuccess),
};
