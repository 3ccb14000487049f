import {
  FavoriteStationBoardRequest,
  FavoriteStationBoardResult,
} from '#/sdk_model/traffic/favourite_board_metadata_and_requests';
import { FavoriteStationBoardsSuccess } from '#/sdk_model/traffic/favourite_boards_and_stations';
import { StationBoardsResult } from '#/sdk_model/traffic/station_boards_result';
import { get, post, remove } from './endpoint';

export const stationBoardControllerApi = {
  getBoards: get('/api/v1/boards/{stationId}?withContextualNumber', StationBoardsResult),
  getFavoriteStationBoards: get('/api/v1/boards/favorites?withContextualNumber', FavoriteStationBoardsSuccess),
  addFavoriteStationBoard: post('/api/v1/boards/favorite', FavoriteStationBoardRequest, FavoriteStationBoardResult),
  removeFavoriteStationBoard: remove('/api/v1/boards/favorite/{favoriteId}', FavoriteStationBoardResult),
};
