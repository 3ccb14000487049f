import { currentLocale } from '#/i18n';
import { appLifecycle } from '#/platform/app_lifecycle';

/** Has the browser keep the whole app, so that it opens without a network, and look out for newer versions. */
export async function keepApp(): Promise<void> {
  if (import.meta.env.MODE !== 'production' || !('serviceWorker' in navigator)) return;
  const worker = await navigator.serviceWorker.register(`/service_worker.js?language=${currentLocale()}`);
  appLifecycle().listen((state) => state === 'resumed' && void worker.update().catch(() => {}));
}
