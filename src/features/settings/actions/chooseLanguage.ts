import type { ApiClient } from '@/core/api/query/ApiClient';
import { applyLanguage } from '@/core/session/applyLanguage';
import { invalidateCurrentUser } from '@/core/session/workspaceQueries';
import { updateUserProfile } from '@/core/store/account/actions';
import { getSignedInUser } from '@/core/store/account/selectors';
import { store } from '@/core/store/store';
import { showFailure } from '@/design/toasts/showFailure';
import { getTranslator } from '@/i18n/getTranslator';
import { i18n } from '@/i18n/i18n';

/** The language whose texts are still loading. Choosing the present one again must then take that choice back. */
let coming: string | undefined;

/**
 * Changes the language at once and then saves it on the platform. The user's profile is loaded again only after that:
 * an earlier answer would have the old language and would switch back to it.
 */
export async function chooseLanguage(client: ApiClient, locale: string): Promise<void> {
  if (locale === (coming ?? i18n.locale)) return;
  const before = i18n.locale;
  coming = locale;
  try {
    await applyLanguage(locale).finally(() => {
      if (coming === locale) coming = undefined;
    });
    // Another language was chosen while these texts were loading. To save this one now would overwrite it.
    if (i18n.locale !== locale) return;
    await store.dispatch(updateUserProfile({ language: locale.toUpperCase() })).unwrap();
  } catch (failure) {
    const saved = getSignedInUser(store.getState())?.language?.toLowerCase() ?? before;
    // If the answer was lost, the platform may have saved the language all the same.
    const isSaved = i18n.locale === locale && saved === locale;
    if (!isSaved) {
      // While the texts of a later choice are loading, do not go back: that would cancel it.
      if (i18n.locale === locale && !coming) await applyLanguage(saved);
      return showFailure(getTranslator().profile.language(), failure);
    }
  }
  // Do not load the profile if another language was chosen meanwhile: the platform does not know that one yet.
  if (i18n.locale === locale && !coming) void invalidateCurrentUser(client);
}
