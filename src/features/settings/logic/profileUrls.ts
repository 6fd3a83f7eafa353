import { settings } from '@/platform/settings';

/** The maker's pages on the web. */
export const PROFILE_URLS = {
  about: settings.IMPRINT_URL,
  privacyPolicy: settings.PRIVACY_URL,
  termsOfUse: settings.TERMS_URL,
};
