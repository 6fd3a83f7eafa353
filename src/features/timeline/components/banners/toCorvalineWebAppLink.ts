import { appVersion } from '@/platform/deviceInfo';
import { settings } from '@/platform/settings';

/** The page of the web application with this path, for what the app itself does not offer. */
export function toCorvalineWebAppLink(path: string) {
  const base = appVersion.includes('-staging') ? settings.WEB_APP_STAGING_URL : settings.WEB_APP_URL;
  return path.startsWith(base) ? path : base + path;
}
