import { useEffect } from 'react';
import { Logger } from '@/core/helpers/Logger';
import { useAuth } from '@/core/session/AuthProvider';
import { getUserRole } from '@/core/store/account/selectors';
import { useAppSelector } from '@/core/store/store';
import { getLanguageNameByCountryCode } from '@/design/select/languageNames';
import { useTheme } from '@/design/theme/useTheme';
import { useLanguage } from '@/i18n/useLanguage';
import { useLocalization } from '@/i18n/useLocalization';
import { prepareBrowser } from '@/platform/inAppBrowser';
import { getSettings } from '../actions/getSettings';
import { PROFILE_URLS } from '../logic/profileUrls';

/** The rows of the settings for this user, language and theme. */
export function useSettings() {
  const { t } = useLocalization();
  const { scheme } = useTheme();
  const { logout } = useAuth();
  const languageCode = useLanguage();
  const role = useAppSelector(getUserRole);

  useEffect(() => {
    const { privacyPolicy, about, termsOfUse } = PROFILE_URLS;
    prepareBrowser([privacyPolicy, about, termsOfUse].filter(Boolean)).catch((error) =>
      Logger.info('Settings', 'The web pages were not loaded in advance', error),
    );
  }, []);

  // No hook may run between the language's name and the rows: the compiler would not remember either of them, and every
  // row would render again whenever the screen is shown or covered.
  const language = getLanguageNameByCountryCode(languageCode);
  return getSettings({ t, role, scheme, language, logout });
}
