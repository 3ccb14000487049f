import { TrafficInfoOutput } from '#/sdk_model/traffic/traffic_info_output';
import { get } from './endpoint';

export const trafficInfoControllerApi = {
  trafficInfo: get('/api/v1/trafficinfo', TrafficInfoOutput),
};
