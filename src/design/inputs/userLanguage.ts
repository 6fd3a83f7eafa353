import { type Language, supportedLanguages } from '@/i18n/initializeLocalizationService';

export type UserLanguage = Uppercase<Language>;

const isUserLanguage = (text: string): text is UserLanguage =>
  supportedLanguages.some((each) => each.toUpperCase() === text);

/** The app's language in the form that user profiles use, or undefined if they do not support it. */
export function getUserLanguageFromI18nLanguage(language?: string): UserLanguage | undefined {
  const code = language?.toUpperCase() ?? '';
  return isUserLanguage(code) ? code : undefined;
}
