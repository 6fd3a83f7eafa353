import type { ApiClient } from '@/core/api/query/ApiClient';
import { Logger } from '@/core/helpers/Logger';
import { invalidateCurrentUser } from '@/core/session/workspaceQueries';
import { updateUserProfile } from '@/core/store/account/actions';
import { store } from '@/core/store/store';
import { showFailure } from '@/design/toasts/showFailure';
import { getTranslator } from '@/i18n/getTranslator';
import { i18n } from '@/i18n/i18n';
import { supportChat } from '@/platform/supportChat';

async function speak(locale: string) {
  await i18n.changeLocale(locale);
  supportChat
    .update({ languageOverride: locale })
    .catch((error) => Logger.warn('Settings', 'The support chat keeps its language', error));
}

/**
 * The app speaks the language at once; the platform learns it afterwards. Only then is the person's record read again:
 * an answer from before would bring the old language back.
 */
export async function chooseLanguage(client: ApiClient, locale: string): Promise<void> {
  const before = i18n.locale;
  if (locale === before) return;
  try {
    await speak(locale);
    await store.dispatch(updateUserProfile({ language: locale.toUpperCase() })).unwrap();
    // Another language may have been chosen meanwhile: the record does not have it yet.
    if (i18n.locale === locale) void invalidateCurrentUser(client);
  } catch (failure) {
    if (i18n.locale === locale) await speak(before);
    showFailure(getTranslator().profile.language(), failure);
  }
}
