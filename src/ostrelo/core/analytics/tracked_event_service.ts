import { service } from '#/platform/service';
import { trackingSdk } from '#/sdk/tracking_sdk';
import { TrackedEvent } from '#/sdk_model/tracking/tracked_events';
import type { PageName } from './page_name';
import type { GestureEvent, LifecycleEvent } from './tracked_names';

const withGestures: readonly string[] = [
  'Homepage',
  'RechercheOD',
  'DevisAller',
  'DevisRetour',
  'OffersChoice',
  'PlacementPreferences',
  'Panier',
  'ResultatsItineraires',
  'FicheTrajet',
  'InfoPerturbations',
  'Coordonnees',
] satisfies PageName[];

/** Collects gestures and changes of the app's state, and sends them together. */
export class TrackedEventService {
  #events: readonly TrackedEvent[] = [];
  #timer: ReturnType<typeof setTimeout> | undefined;
  /** One sending waits for the other, so that no event goes twice. */
  #sent = Promise.resolve();

  /** Only the last one of a burst counts. Before the first page there is nothing to tell of. */
  trackLifecycleEvent(pageName: string, event: LifecycleEvent): void {
    clearTimeout(this.#timer);
    this.#timer = setTimeout(() => {
      if (!pageName) return;
      this.#add(pageName, 'LIFECYCLE', `LifecycleEvent.${event}`);
      this.#send();
    }, 1000);
  }

  trackGestureEvent(pageName: string, event: GestureEvent): void {
    if (!withGestures.includes(pageName)) return;
    this.#add(pageName, 'GESTURE', `GestureEvent.${event}`);
    if (this.#events.length >= 3 && pageName === 'Panier') this.#send();
  }

  #add(pageName: string, eventType: 'LIFECYCLE' | 'GESTURE', event: string): void {
    const tracked = new TrackedEvent({ event, eventType, isInternal: true, pageName, timestamp: Date.now() });
    this.#events = [...this.#events, tracked];
  }

  #send(): void {
    this.#sent = this.#sent.then(async () => {
      const sent = this.#events;
      if (!sent.length) return;
      const { error } = await trackingSdk().trackEvents(sent);
      if (!error) this.#events = this.#events.slice(sent.length);
    });
  }
}

export const trackedEventService = service(() => new TrackedEventService());
