import { modal } from '#/platform/router/page';

/** Closed with true once the app speaks to another backend. */
export const EditApi = modal<void, boolean>(() => import('./ui/edit_api_screen'));
