import { service } from './service';

/** Where the device is. Values that it can't measure are 0. */
export interface Position {
  readonly latitude: number;
  readonly longitude: number;
  readonly accuracy: number;
  readonly altitude: number;
  readonly heading: number;
  readonly speed: number;
  readonly speedAccuracy: number;
  /** In milliseconds since 1970. */
  readonly time?: number | undefined;
}

export interface Geolocation {
  /** Fails with a `TimeoutError` when the device doesn't know within a number of milliseconds. */
  read(limit: number): Promise<Position>;
  /** Hears of every move until the function that it gives is called. */
  watch(hear: (position: Position) => void): () => void;
}

export const geolocation = service<Geolocation>(() => ({
  read: (limit) =>
    new Promise((resolve, reject) =>
      navigator.geolocation.getCurrentPosition(
        (position) => resolve(toPosition(position)),
        (error) =>
          reject(
            error.code === error.TIMEOUT ? new DOMException(error.message, 'TimeoutError') : new Error(error.message),
          ),
        { timeout: limit },
      ),
    ),
  watch(hear) {
    const id = navigator.geolocation.watchPosition((position) => hear(toPosition(position)));
    return () => navigator.geolocation.clearWatch(id);
  },
}));

/** Hears of moves also while the app is closed, where the shell can. */
export const backgroundGeolocation = service<Pick<Geolocation, 'watch'>>(() => geolocation());

const toPosition = ({ coords, timestamp }: GeolocationPosition): Position => ({
  latitude: coords.latitude,
  longitude: coords.longitude,
  accuracy: coords.accuracy,
  altitude: coords.altitude ?? 0,
  heading: coords.heading || 0,
  speed: coords.speed ?? 0,
  speedAccuracy: 0,
  time: timestamp,
});
