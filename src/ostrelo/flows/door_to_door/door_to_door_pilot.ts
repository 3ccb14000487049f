import type { Router } from '#/platform/router/router';
import { DoorToDoorResultScreenRoute, type DoorToDoorResults } from './door_to_door_pages';

export const doorToDoorPilot = {
  /** Shows what a search has found, in place of the page in view unless it is to stay. */
  showDoorToDoorResult(router: Router, found: DoorToDoorResults, { isAbove = false } = {}): void {
    const results = DoorToDoorResultScreenRoute(found);
    void (isAbove ? router.push(results) : router.replace(results));
  },
};
