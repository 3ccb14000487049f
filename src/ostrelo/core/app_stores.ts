import { device } from '#/platform/device';
import { service } from '#/platform/service';
import { log } from '#/sdk/log';

/** Other apps of the phone, which take addresses such as "tel:112". */
export interface AppLauncher {
  canOpen(address: string): Promise<boolean>;
  open(address: string): void;
}

export const appLauncher = service<AppLauncher>(() => ({
  canOpen: async () => true, // a browser doesn't tell, but asks the system itself
  open: (address) =>
    /^https?:/.test(address) ? void window.open(address, '_blank', 'noopener') : location.assign(address),
}));

type App = 'railvo' | 'alert';
const pageOf = (app: App, store: string) => `${import.meta.env.VITE_WEBSITE}/apps/${app}/${store}`;

/** The store that the phone has its apps from. */
export const findStore = (): 'appleAppStore' | 'googlePlayStore' =>
  device().platform === 'ios' || /Mac|iP(hone|ad|od)/.test(navigator.platform) ? 'appleAppStore' : 'googlePlayStore';

/** The operator's website leads on to the store. */
export const openInStore = (app: App): void => appLauncher().open(pageOf(app, findStore()));

/** Leads to the newest version of this app: in a browser that is the page itself, fetched anew. */
export async function redirectToStore(): Promise<void> {
  if (device().platform === 'web') return location.reload();
  try {
    if (await appLauncher().canOpen(pageOf('railvo', findStore()))) openInStore('railvo');
  } catch (error) {
    log('error', 'Redirection to app store failed: ', error);
  }
}
