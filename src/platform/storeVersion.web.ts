import { appVersion } from './deviceInfo.web';
import { getUpdateType } from './getUpdateType';
import { settings } from './settings';
import type { StoreVersion } from './storeVersion';

/** The browser has no app store; a setting contains the newest version. */
export async function fetchStoreVersion(_country: string): Promise<StoreVersion> {
  const updateType = settings.STORE_VERSION ? getUpdateType(appVersion, settings.STORE_VERSION) : null;
  return { needsUpdate: updateType !== null, url: settings.WEB_APP_URL || undefined, updateType };
}
