import { appVersion } from '@/platform/deviceInfo';
import { settings } from '@/platform/settings';

/** The address of a page in the web application, for functions that the app does not have. */
export function toCorvalineWebAppLink(path: string) {
  const base = appVersion.includes('-staging') ? settings.WEB_APP_STAGING_URL : settings.WEB_APP_URL;
  return path.startsWith(base) ? path : base + path;
}
