import { useState } from 'react';
import { useWorkspaceLocalStorageState } from '@/core/session/useWorkspaceLocalStorageState';
import { i18n } from '@/i18n/i18n';
import { DE_COUNTRY_CODE, toCallingCode } from './countries';
import { getUserLanguageFromI18nLanguage, type UserLanguage } from './userLanguage';

type CallingCodePreference = {
  /** The country code, such as "DE". */
  cca2: string;
  /** The calling code, without "+". */
  code: string;
};

const defaults: Record<UserLanguage, CallingCodePreference> = {
  EN: { cca2: 'GB', code: '44' },
  DE: { cca2: 'DE', code: DE_COUNTRY_CODE },
  FR: { cca2: 'FR', code: '33' },
  IT: { cca2: 'IT', code: '39' },
  PT: { cca2: 'PT', code: '351' },
  ES: { cca2: 'ES', code: '34' },
};

export const getDefaultCallingCode = (language?: string) => defaults[getUserLanguageFromI18nLanguage(language) ?? 'DE'];

/**
 * The calling code that the user has chosen last in this workspace. By default the one that belongs to their language.
 */
export function useCountryCodePreference() {
  const [initial] = useState(() => getDefaultCallingCode(i18n.locale));
  const [{ cca2, code = '' }, setPreference] = useWorkspaceLocalStorageState<CallingCodePreference>(
    'corvaline.userPreferences.countryCode',
    initial,
  );
  // The picker stores the code as the list gives it.
  return [{ cca2, code: toCallingCode(code) }, setPreference] as const;
}
