import { getTranslator } from '@/i18n/getTranslator';
import { platformName } from '@/platform/deviceInfo';
import { settings } from '@/platform/settings';
import { ErrorMsg } from '../api/ErrorMsg';
import { openInAppBrowser } from './openInAppBrowser';

/** Opens the support chat, or the web application where the chat is not available. */
export async function openSupport(openChat: () => Promise<void>): Promise<void> {
  if (platformName !== 'web' && settings.INTERCOM_APP_ID) return openChat();
  if (settings.WEB_APP_URL) return openInAppBrowser(settings.WEB_APP_URL);
  // Both settings are optional. A press without any effect would look like a fault of the phone.
  const t = getTranslator();
  ErrorMsg.show({ t, props: { title: t.errors.genericTitle(), message: t.errors.generic() } });
}
