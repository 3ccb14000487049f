import { Cubit } from '#/platform/state';
import type { TripItem } from '#/sdk_model/trips/trip_list';
import type { SdkResponse } from './sdk_response';

export interface TripRefreshState {
  readonly kind: 'initial' | 'loading' | 'success' | 'error';
  readonly trip: TripItem;
}

/** Tells the screens of a trip how its refresh goes. */
export class TripNotifier extends Cubit<TripRefreshState> {
  constructor(
    trip: TripItem,
    private readonly pull: (trip: TripItem) => Promise<SdkResponse<TripItem>>,
  ) {
    super({ kind: 'initial', trip });
  }

  /** One refresh at a time. */
  async refresh(trip: TripItem): Promise<void> {
    if (this.state.kind === 'loading') return;
    this.emit({ kind: 'loading', trip });
    const { response } = await this.pull(trip);
    this.emit(response ? { kind: 'success', trip: response } : { kind: 'error', trip });
  }
}
