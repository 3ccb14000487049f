import { service } from '#/platform/service';
import { mobileVersionCheckControllerApi as api } from './api/mobile_version_check_controller_api';

/** Whether the backend still speaks with this version of the app, and what it says to those who should update. */
export class VersionSdk {
  checkVersion = api.checkVersion;
  getIncitement = api.getIncitement;
}

export const versionSdk = service(() => new VersionSdk());
