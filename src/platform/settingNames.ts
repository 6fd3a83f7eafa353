/** The default of APP_GROUP_IDENTIFIER, for the app and its native projects. */
export const DEFAULT_ACCESS_GROUP = 'group.com.corvalinemobile';

/** The app cannot reach its platform without these. */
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

/** If one of these is empty, the service, page or link that it belongs to is switched off. */
export const OPTIONAL_SETTINGS = [
  /** Origin of the realtime service. If empty, the client's default hosts are used. */
  'PUSHER_HOST',
  /** An address that phones request to find out whether they are online. If empty, the network library uses its own. */
  'REACHABILITY_URL',
  'ONESIGNAL_APP_ID',
  'LD_MOBILE_KEY',
  /** Names of the flags that are on, separated by commas. Used in the browser, where there is no flag service. */
  'FEATURE_FLAGS',
  'AMPLITUDE_API_KEY',
  'AMPLITUDE_PLAN_VERSION_ID',
  'UXCAM_KEY',
  'SENTRY_DSN',
  'SENTRY_ENV',
  'DATA_DOG_CLIENT_TOKEN',
  'DATA_DOG_ENVIRONMENT_NAME',
  'DATA_DOG_APPLICATION_ID',
  /** Hosts, separated by commas. */
  'DATA_DOG_FIRST_PARTY_HOSTS',
  'INTERCOM_APP_ID',
  'INTERCOM_ANDROID_API_KEY',
  'INTERCOM_IOS_API_KEY',
  'GIPHY_API_KEY',
  /**
   * Address of the platform's web application. The app links to it for what it cannot
   * do itself; on phones these links also open the app.
   */
  'WEB_APP_URL',
  'WEB_APP_STAGING_URL',
  /** Access group of the protected storage that the app and its share extension share. */
  'APP_GROUP_IDENTIFIER',
  /** Name of the claim in the identity token that contains the user's id for push notifications. */
  'PUBLIC_USER_LOGIN_ID_CLAIM',
  'IMPRINT_URL',
  'PRIVACY_URL',
  'TERMS_URL',
  'LANGUAGE_REQUEST_URL',
  'EMOJI_PICTURES_URL',
  /** The newest version, for the browser, where no app store reports one. */
  'STORE_VERSION',
] as const;
