/** Used unless APP_GROUP_IDENTIFIER says otherwise, by the native projects and by the app. */
export const DEFAULT_ACCESS_GROUP = 'group.com.corvalinemobile';

/** Without these the app cannot reach its platform. */
export const REQUIRED_SETTINGS = [
  'API_URL',
  'V2API_URL',
  'V3API_URL',
  'V4API_URL',
  'V5API_URL',
  'V9API_URL',
  'RAW_API_URL',
  'TC_API_URL',
  'TC_V2_API_URL',
  'V2_SEARCH_URL',
  'SEARCH_CLUSTER',
  'PUSHER_BASE_URL',
  'PUSHER_APP_KEY',
  'O_AUTH_DOMAIN',
  'AUTH_CLIENT',
] as const;

/** An empty one switches off what it belongs to: a service, a page, a link. */
export const OPTIONAL_SETTINGS = [
  /** Origin of the realtime service; empty: the vendor's own hosts. */
  'PUSHER_HOST',
  /** Asked by phones to learn whether they are online; empty: the system's usual address. */
  'REACHABILITY_URL',
  'ONESIGNAL_APP_ID',
  'LD_MOBILE_KEY',
  /** Where no flag service answers: the names of the flags that are on, with commas between. */
  'FEATURE_FLAGS',
  'AMPLITUDE_API_KEY',
  'AMPLITUDE_PLAN_VERSION_ID',
  /** Key of the tracking plan's own environment, for whoever loads the client by its name. */
  'AMPLITUDE_PRODUCTION_KEY',
  'UXCAM_KEY',
  'SENTRY_DSN',
  'SENTRY_ENV',
  'DATA_DOG_CLIENT_TOKEN',
  'DATA_DOG_ENVIRONMENT_NAME',
  'DATA_DOG_APPLICATION_ID',
  /** Hosts with commas between. */
  'DATA_DOG_FIRST_PARTY_HOSTS',
  'INTERCOM_APP_ID',
  'INTERCOM_ANDROID_API_KEY',
  'INTERCOM_IOS_API_KEY',
  'GIPHY_API_KEY',
  /** The platform's web application: opens the app on phones, and does what the app cannot. */
  'WEB_APP_URL',
  'WEB_APP_STAGING_URL',
  /** Access group of the protected storage that app and share extension have in common. */
  'APP_GROUP_IDENTIFIER',
  /** Name of the identity token's claim that holds the id for push notifications. */
  'PUBLIC_USER_LOGIN_ID_CLAIM',
  'IMPRINT_URL',
  'PRIVACY_URL',
  'TERMS_URL',
  'FEEDBACK_FORM_URL',
  'LANGUAGE_REQUEST_URL',
  'EMOJI_PICTURES_URL',
  /** In the browser, which has no store: the version that a store would offer. */
  'STORE_VERSION',
] as const;
