import { platformName } from '@/platform/deviceInfo';
import { settings } from '@/platform/settings';
import { openInAppBrowser } from './openInAppBrowser';

/** Opens the support chat, or the web application where the chat is not available. */
export function openSupport(openChat: () => Promise<void>): Promise<void> {
  const hasChat = platformName !== 'web' && settings.INTERCOM_APP_ID !== '';
  return hasChat ? openChat() : openInAppBrowser(settings.WEB_APP_URL);
}
