const USER_LANGUAGES = ['DE', 'EN', 'FR', 'IT', 'PT', 'ES'] as const;

/** The languages that a user's profile can name. */
export type UserLanguage = (typeof USER_LANGUAGES)[number];

export const isUserLanguage = (text: string): text is UserLanguage => USER_LANGUAGES.some((each) => each === text);

/** The language of the interface as the profile names it; nothing for one that it does not know. */
export function getUserLanguageFromI18nLanguage(language?: string): UserLanguage | undefined {
  const code = language?.toUpperCase() ?? '';
  return isUserLanguage(code) ? code : undefined;
}
