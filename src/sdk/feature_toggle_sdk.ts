import { service } from '#/platform/service';
import { Cubit } from '#/platform/state';
import type { FeatureToggleStatus } from '#/sdk_model/account/features_and_version';
import { text } from '#/sdk_model/model';
import { featureControllerApi as api } from './api/feature_controller_api';
import { LocalStore } from './local_store';
import { log } from './log';

const stored = new LocalStore('store.features', text);

/** What the backend has switched on and off, by name. The last known states hold until it tells new ones. */
export class FeatureToggleSdk extends Cubit<ReadonlyMap<string, string>> {
  constructor() {
    super(stored.getAll());
  }

  isEnabled = (name: string): boolean => this.state.get(name) === 'ENABLED';

  async loadFeatureToggleStatuses({ withCache = true } = {}): Promise<void> {
    const { response } = await api.features({ withCache }, { cache: {} });
    if (response) this.setFeatureToggleStatuses(response.status);
    else log('error', 'Failed to fetch feature toggle statuses');
  }

  /** Toggles that aren't told of keep their state; none at all clears them. */
  setFeatureToggleStatuses(statuses: readonly FeatureToggleStatus[]): void {
    void stored.saveAll(new Map(statuses.map(({ name, status }) => [name, status])));
    this.emit(stored.getAll());
  }
}

export const featureToggleSdk = service(() => new FeatureToggleSdk());
