import { service } from '#/platform/service';
import { stationBoardControllerApi as api } from './api/station_board_controller_api';

/** The departures and arrivals of a station, and the boards that a passenger keeps. */
export class StationBoardsSdk {
  boards = (stationId: string) => api.getBoards({ stationId });
  getFavoriteStationBoards = () => api.getFavoriteStationBoards({});
  addFavoriteBoard = (board: Omit<Parameters<typeof api.addFavoriteStationBoard>[0], 'withContextualNumber'>) =>
    api.addFavoriteStationBoard({ ...board, withContextualNumber: false });
  removeFavoriteBoard = api.removeFavoriteStationBoard;
}

export const stationBoardsSdk = service(() => new StationBoardsSdk());
