import type { Router } from '#/platform/router/router';
import { DoorToDoorResultScreenRoute, type DoorToDoorResults } from './door_to_door_pages';

export const doorToDoorPilot = {
  /** Shows what a search has found, in place of the page in view. */
  showDoorToDoorResult: (router: Router, found: DoorToDoorResults): void =>
    void router.replace(DoorToDoorResultScreenRoute(found)),
};
