import { KnowAreaRequest, KnowLinesAndNetworksSuccess } from '#/sdk_model/traffic/line_and_network_maps';
import { post } from './endpoint';

export const knowControllerApi = {
  getLinesAndNetworkByArea: post('/api/v1/lines', KnowAreaRequest, KnowLinesAndNetworksSuccess),
};
