import { settings } from '@/platform/settings';

/** The web pages that the settings link to. */
export const PROFILE_URLS = {
  about: settings.IMPRINT_URL,
  privacyPolicy: settings.PRIVACY_URL,
  termsOfUse: settings.TERMS_URL,
};
