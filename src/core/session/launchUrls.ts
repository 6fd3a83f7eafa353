import { settings } from '@/platform/settings';

/** Opens the main app on iOS, for use in the share extension. */
export const APP_IOS_LAUNCH_URL = 'com.corvaline://';
/** The web application's address. On Android the system opens the app for it. */
export const APP_UNIVERSAL_LAUNCH_URL = settings.WEB_APP_URL;
/** The app's page in Android's app store, where users can rate it. */
export const REVIEW_URL = 'market://details?id=com.corvalinemobile';
