import { type PropsWithChildren, useEffect, useState } from 'react';
import { useWorkspaceApiClient } from '@/core/api/query/ApiClientContext';
import { Logger } from '@/core/helpers/Logger';
import { loadPatiently } from '@/core/helpers/loadPatiently';
import { applyLanguage } from '@/core/session/applyLanguage';
import { useCurrentUser } from '@/core/session/workspaceQueries';
import { GlobalLoadingOverlay } from '@/design/loading/GlobalLoadingOverlay';
import { i18n } from '@/i18n/i18n';

/** In ms. After this time the app is shown even if the texts have not arrived. */
const PATIENCE = 3000;

/** Sets the user's language for the texts, the push service and the support chat. */
export function LanguageSynchronizationProvider({ children }: PropsWithChildren) {
  // Load the user again at every return to the app: the language may have been changed on another device.
  const { data: user } = useCurrentUser(useWorkspaceApiClient(), undefined, {
    staleTime: 100,
    meta: { persist: true },
  });
  const language = user?.language?.toLowerCase();
  const [isApplied, setIsApplied] = useState(!language || language === i18n.locale);

  useEffect(() => {
    if (!language) return;
    let isWanted = true;
    const patience = setTimeout(() => setIsApplied(true), PATIENCE);
    const apply = async () => {
      if (isWanted) await applyLanguage(language);
    };
    void apply()
      // After the first try, which fails offline, do not cover the app any longer. The texts appear once they are loaded.
      .finally(() => setIsApplied(true))
      .catch(() => loadPatiently(apply))
      .catch((error) => Logger.warn('Language', 'The texts could not be loaded', error));
    return () => {
      isWanted = false;
      clearTimeout(patience);
    };
  }, [language]);

  return (
    <>
      {children}
      {/* Cover the app until the user's language is set, or it would first appear in the device's language. */}
      {!isApplied && <GlobalLoadingOverlay />}
    </>
  );
}
