import { useEffect, useRef } from 'react';
import { i18n } from '#/i18n';
import { handleDefaultSdkError } from '#/ostrelo/core/errors/sdk_error_alert';
import { announce } from '#/ostrelo/shared/announce';
import { useRouter } from '#/platform/router/view';
import { useListener } from '#/platform/state-react';
import type { PlacesCubit } from './places_cubit';

/** Tells of failures in an alert, and of places found to screen readers: not before the typing is over. */
export function usePlacesNews(places: PlacesCubit): void {
  const router = useRouter();
  const timer = useRef(0);

  useListener(places, (state) => {
    clearTimeout(timer.current);
    if (state.kind === 'failure') void handleDefaultSdkError(router, state.error);
    if (state.kind === 'found') {
      timer.current = window.setTimeout(() => announce(i18n('accessibility_available_searchResult')), 3000);
    }
  });
  useEffect(() => () => clearTimeout(timer.current), []);
}
