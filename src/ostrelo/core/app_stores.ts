import { device } from '#/platform/device';
import { service } from '#/platform/service';
import { log } from '#/sdk/log';

/** Other apps of the phone, which take addresses such as "tel:3117". */
export const appLauncher = service(() => ({
  /** A browser doesn't tell, but asks the system itself. */
  canOpen: async (_address: string): Promise<boolean> => true,
  open: async (address: string): Promise<void> => void window.open(address, '_blank', 'noopener'),
}));

const website = import.meta.env.VITE_WEBSITE;
const ownPages = { android: `${website}/app/android`, ios: `${website}/app/ios` };

/** Leads to the newest version of this app. In a browser that is the page itself, fetched anew. */
export async function redirectToStore(): Promise<void> {
  const { platform } = device();
  if (platform === 'web') return location.reload();
  const page = ownPages[platform];
  try {
    if (await appLauncher().canOpen(page)) await appLauncher().open(page);
  } catch (error) {
    log('error', 'Redirection to app store failed: ', error);
  }
}
