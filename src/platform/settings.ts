import { manifest } from './manifest';
import { DEFAULT_ACCESS_GROUP, OPTIONAL_SETTINGS, REQUIRED_SETTINGS } from './settingNames';

type RequiredSetting = (typeof REQUIRED_SETTINGS)[number];
type SettingName = RequiredSetting | (typeof OPTIONAL_SETTINGS)[number];
export type Settings = Record<SettingName, string>;
/** `CORVALINE_PLATFORM_ORIGIN` sets all addresses of a platform that serves everything from one origin. */
type GivenSettings = Partial<Settings> & { CORVALINE_PLATFORM_ORIGIN?: string };

const SANDBOX_ORIGIN = 'http://127.0.0.1:4010';

function getPlatformSettings(platformOrigin: string): Partial<Settings> {
  const origin = platformOrigin.replace(/\/+$/, '');
  return {
    API_URL: `${origin}/v1`,
    V2API_URL: `${origin}/v2`,
    V3API_URL: `${origin}/v3`,
    V4API_URL: `${origin}/v4`,
    V5API_URL: `${origin}/v5`,
    V9API_URL: `${origin}/v9`,
    RAW_API_URL: origin,
    TC_API_URL: `${origin}/teamchat/v1`,
    TC_V2_API_URL: `${origin}/teamchat/v2`,
    V2_SEARCH_URL: `${origin}/v2/search`,
    SEARCH_CLUSTER: `${origin}/search`,
    PUSHER_BASE_URL: origin,
    PUSHER_APP_KEY: 'corvaline-sandbox',
    PUSHER_HOST: origin,
    O_AUTH_DOMAIN: origin,
    AUTH_CLIENT: 'corvaline-app',
    REACHABILITY_URL: `${origin}/.well-known/openid-configuration`,
    WEB_APP_URL: `${origin}/web`,
    IMPRINT_URL: `${origin}/web/imprint`,
    PRIVACY_URL: `${origin}/web/privacy`,
    TERMS_URL: `${origin}/web/terms`,
    LANGUAGE_REQUEST_URL: `${origin}/web/language-request`,
  };
}

const EVERYWHERE: Partial<Settings> = {
  APP_GROUP_IDENTIFIER: DEFAULT_ACCESS_GROUP,
  PUBLIC_USER_LOGIN_ID_CLAIM: 'https://corvaline.test/publicUserLoginId',
};

/**
 * Returns the settings changed by the given ones. A given origin replaces all
 * addresses first, then single settings are applied.
 */
function overlay(below: Settings, given: GivenSettings): Settings {
  const { CORVALINE_PLATFORM_ORIGIN: origin, ...single } = given;
  const settings = { ...below, ...(origin ? getPlatformSettings(origin) : {}), ...single };
  // The app adds paths to them, each with its own slash.
  for (const name of ['WEB_APP_URL', 'WEB_APP_STAGING_URL'] as const)
    settings[name] = settings[name].replace(/\/+$/, '');
  return settings;
}

/**
 * Determines the settings. If the build or the page sets any required address, the app never gets the sandbox's
 * addresses for the rest: a half-configured app would send real users' credentials to the wrong place. `missingSettings`
 * reports what is missing.
 */
export function resolveSettings(built: GivenSettings, page: GivenSettings = {}): Settings {
  const empty = Object.fromEntries([...REQUIRED_SETTINGS, ...OPTIONAL_SETTINGS].map((key) => [key, ''])) as Settings;
  const namesPlatform = REQUIRED_SETTINGS.some((key) => (page[key] ?? built[key]) !== undefined);
  const origin = built.CORVALINE_PLATFORM_ORIGIN || (namesPlatform ? undefined : SANDBOX_ORIGIN);
  const ofBuild = overlay({ ...empty, ...EVERYWHERE }, { ...built, CORVALINE_PLATFORM_ORIGIN: origin });
  return overlay(ofBuild, page);
}

/** The server of the browser build can write settings into the page, so that one build works with every platform. */
const ofPage = (globalThis as { corvalineSettings?: GivenSettings }).corvalineSettings;

export const settings: Readonly<Settings> = resolveSettings(manifest.extra?.settings ?? {}, ofPage);

/** For tests that start their own sandbox. Clients that have already read an address keep it. */
export function changeSettings(given: GivenSettings): void {
  Object.assign(settings, overlay(settings, given));
}

/** Names of required settings without a value. */
export function missingSettings(from: Settings = settings): string[] {
  return REQUIRED_SETTINGS.filter((key) => !from[key]);
}
