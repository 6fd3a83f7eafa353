const USER_LANGUAGES = ['DE', 'EN', 'FR', 'IT', 'PT', 'ES'] as const;

export type UserLanguage = (typeof USER_LANGUAGES)[number];

const isUserLanguage = (text: string): text is UserLanguage => USER_LANGUAGES.some((each) => each === text);

/** The app's language in the form that user profiles use, or undefined if they do not support it. */
export function getUserLanguageFromI18nLanguage(language?: string): UserLanguage | undefined {
  const code = language?.toUpperCase() ?? '';
  return isUserLanguage(code) ? code : undefined;
}
