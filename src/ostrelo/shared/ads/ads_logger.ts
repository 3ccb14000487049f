/*
 * Reports what becomes of ad requests, in the log or in a snackbar, with one line of text that
 * names the ad unit, the device and the targeting.
 */
import { showSnackbar } from '#/design_system/widgets/components/snackbar';
import { device } from '#/platform/device';
import { log } from '#/sdk/log';
import type { AdRequest } from './mobile_ads';

type Data = Readonly<Record<string, string>>;

const describe = ({ adUnitId, targeting }: AdRequest) =>
  `AD UNIT ID: ${adUnitId},  DEVICE:${device().id ?? 'UNKNOWN'}, TARGETING:${JSON.stringify(targeting)}`;

/** For those who place ads: silent but on test servers. */
export const adsLogger = {
  // The error is written into the text, so an Error leaves its name and message but no stack.
  logError: (ad: AdRequest, error: unknown): void =>
    log('warn', `Ad load failed with error ${error} for ${describe(ad)}`),
  logMessage: (ad: AdRequest, message: string): void => log('debug', `Message: ${message} for ${describe(ad)}`),
  // An empty record is logged as a sentence instead of a bare pair of braces.
  logMetaData: (name: string, data: Data): void =>
    log(
      'debug',
      `[${name}][Data layer] ${Object.keys(data).length ? JSON.stringify(data) : 'No data received from datalayer'}`,
    ),
  toastLog: (ad: AdRequest): void => showSnackbar({ text: describe(ad) }),
};
