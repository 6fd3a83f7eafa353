import { i18n } from '@/i18n/i18n';
import { push } from '@/platform/push';
import { supportChat } from '@/platform/supportChat';
import { Logger } from '../helpers/Logger';

/** Sets the language of the texts, the push service and the support chat. Rejects if the texts cannot be loaded. */
export function applyLanguage(language: string): Promise<void> {
  push.setLanguage(language);
  supportChat
    .update({ languageOverride: language })
    .catch((error) => Logger.warn('Intercom', 'The language was not changed', error));
  return i18n.changeLocale(language);
}
