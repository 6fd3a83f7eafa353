import type { ApiClient } from '@/core/api/query/ApiClient';
import { applyLanguage } from '@/core/session/applyLanguage';
import { cancelCurrentUser, invalidateCurrentUser } from '@/core/session/workspaceQueries';
import { updateUserProfile } from '@/core/store/account/actions';
import { getSignedInUser } from '@/core/store/account/selectors';
import { store } from '@/core/store/store';
import { showFailure } from '@/design/toasts/showFailure';
import { getTranslator } from '@/i18n/getTranslator';
import { i18n } from '@/i18n/i18n';

/** The latest choice, until it has been saved or refused. */
let latest: { locale: string } | undefined;

/**
 * Changes the language at once and then saves it on the platform. The user's profile is loaded again only after that:
 * an earlier answer would have the old language and would switch back to it.
 */
export async function chooseLanguage(client: ApiClient, locale: string): Promise<void> {
  if (locale === (latest?.locale ?? i18n.locale)) return;
  const before = i18n.locale;
  const choice = { locale };
  latest = choice;
  const isLatest = () => latest === choice;
  void cancelCurrentUser(client);
  try {
    await applyLanguage(locale);
    // If another language was chosen while these texts were loading, saving this one now would overwrite it.
    if (isLatest()) await store.dispatch(updateUserProfile({ language: locale.toUpperCase() })).unwrap();
  } catch (failure) {
    if (!isLatest()) return;
    const saved = getSignedInUser(store.getState())?.language?.toLowerCase() ?? before;
    // If the answer was lost, the platform may have saved the language all the same.
    if (saved === locale) return;
    await applyLanguage(saved);
    showFailure(getTranslator().profile.language(), failure);
  } finally {
    if (isLatest()) {
      latest = undefined;
      void invalidateCurrentUser(client);
    }
  }
}
