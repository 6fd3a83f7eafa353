import { settings } from '@/platform/settings';

/** Opens the main app on iOS. */
export const APP_IOS_LAUNCH_URL = 'com.corvaline://';
/** The web application: other phones open the app for it. */
export const APP_UNIVERSAL_LAUNCH_URL = settings.WEB_APP_URL;
/** The app's page in the store of Android, where it is rated. */
export const REVIEW_URL = 'market://details?id=com.corvalinemobile';
