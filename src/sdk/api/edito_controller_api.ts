import { HotNewsSuccess } from '#/sdk_model/home/hot_news_and_home_image';
import { get } from './endpoint';

export const editoControllerApi = {
  getHotNews: get('/api/v1/edito/hotnews', HotNewsSuccess),
};
