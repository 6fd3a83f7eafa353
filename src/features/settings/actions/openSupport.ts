import { openInAppBrowser } from '@/core/helpers/openInAppBrowser';
import { platformName } from '@/platform/deviceInfo';
import { settings } from '@/platform/settings';

/** Where the support chat does not run, the web application is the place to ask. */
export function openSupport(openChat: () => Promise<void>): Promise<void> {
  const hasChat = platformName !== 'web' && settings.INTERCOM_APP_ID !== '';
  return hasChat ? openChat() : openInAppBrowser(settings.WEB_APP_URL);
}
