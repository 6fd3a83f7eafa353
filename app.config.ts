import type { ExpoConfig } from 'expo/config';
import { withAndroidManifest } from 'expo/config-plugins';
import { version } from './package.json';

// Node loads these files itself and needs the file extension, which TypeScript does not allow in an import.
const names: typeof import('./src/platform/settingNames') = require('./src/platform/settingNames.ts');
const { tableLoaders }: typeof import('./src/i18n/tables/tableLoaders') = require('./src/i18n/tables/tableLoaders.ts');
const languages = Object.keys(tableLoaders);

/** Settings come from the environment or from a file ".env". `resolveSettings` adds the missing ones. */
const settings = Object.fromEntries(
  ['CORVALINE_PLATFORM_ORIGIN', ...names.REQUIRED_SETTINGS, ...names.OPTIONAL_SETTINGS].flatMap((name) => {
    const value = process.env[name];
    return value === undefined ? [] : [[name, value]];
  }),
);

const accessGroup = settings.APP_GROUP_IDENTIFIER || names.DEFAULT_ACCESS_GROUP;
// A platform that serves everything under one address has its web application there too.
const webApp = settings.WEB_APP_URL ?? settings.CORVALINE_PLATFORM_ORIGIN?.replace(/\/*$/, '/web');
/** Links to these addresses also open the app. Phones allow that only for "https". */
const appLinks = [webApp, settings.WEB_APP_STAGING_URL].flatMap((url) =>
  url?.startsWith('https:') ? [new URL(url)] : [],
);
const supportChat = {
  appId: settings.INTERCOM_APP_ID,
  androidApiKey: settings.INTERCOM_ANDROID_API_KEY,
  iosApiKey: settings.INTERCOM_IOS_API_KEY,
};

const iconColor = '#0B7FD8';

/** The reasons that iOS shows when it asks the user for a permission. */
function getPermissionTexts(language: string): Record<string, string> {
  const { commonTexts } = require(`./src/i18n/tables/${language}/common.ts`);
  // The app asks for no location, so that text is empty.
  return Object.fromEntries(Object.entries<string>(commonTexts.system.ios).filter(([, text]) => text));
}

const config: ExpoConfig = {
  name: 'Corvaline',
  slug: 'corvaline',
  version,
  scheme: 'com.corvaline',
  orientation: 'portrait',
  userInterfaceStyle: 'automatic',
  icon: './assets/app/icon.png',
  ios: {
    bundleIdentifier: 'com.corvalinemobile',
    // The main app and the share extension share the credentials through this group.
    entitlements: { 'com.apple.security.application-groups': [accessGroup] },
    ...(appLinks.length && { associatedDomains: appLinks.map(({ host }) => `applinks:${host}`) }),
    infoPlist: {
      // The share extension finds the chosen workspace in the folder of this group.
      AppGroupIdentifier: accessGroup,
      UIViewControllerBasedStatusBarAppearance: false,
      LSApplicationQueriesSchemes: ['tel', 'mailto', 'sms', 'itms-apps'],
      // For phones in any other language.
      ...getPermissionTexts('en'),
    },
  },
  locales: Object.fromEntries(languages.map((language) => [language, { ios: getPermissionTexts(language) }])),
  android: {
    package: 'com.corvalinemobile',
    permissions: [
      'RECORD_AUDIO',
      'READ_CONTACTS',
      'VIBRATE',
      'POST_NOTIFICATIONS',
      'READ_MEDIA_IMAGES',
      'READ_MEDIA_VIDEO',
    ],
    softwareKeyboardLayoutMode: 'resize',
    adaptiveIcon: {
      foregroundImage: './assets/app/icon-android.png',
      monochromeImage: './assets/app/icon-android-plain.png',
      backgroundColor: iconColor,
    },
    intentFilters: appLinks.map(({ hostname, port, pathname }) => ({
      action: 'VIEW',
      autoVerify: true,
      // Without a path the whole host belongs to the web application, also its address without a slash at the end.
      data: [
        { scheme: 'https', host: hostname, ...(port && { port }), ...(pathname !== '/' && { pathPrefix: pathname }) },
      ],
      category: ['BROWSABLE', 'DEFAULT'],
    })),
  },
  web: { bundler: 'metro', output: 'single', favicon: './assets/app/favicon.png' },
  // "granular" keeps code that only later screens use out of the first download.
  experiments: { reactCompiler: true, chunking: { mode: 'granular' } },
  extra: {
    settings,
    // Without this, Expo takes `src/app/` for the folder of its file-based router and prints a warning at every start.
    router: { root: 'src/app' },
  },
  plugins: [
    ['./modules/share-target/withShareExtension', { accessGroup }],
    './modules/app-icon/withAppIcons',
    './modules/links/withLateLinks',
    'expo-asset',
    'expo-font',
    'expo-image',
    // iOS shows its own controls, such as the date picker, only in languages that the app names.
    ['expo-localization', { supportedLocales: { ios: languages } }],
    'expo-sharing',
    'expo-status-bar',
    'expo-system-ui',
    'expo-video',
    'expo-web-browser',
    [
      'expo-splash-screen',
      {
        image: './assets/app/splash.png',
        imageWidth: 160,
        backgroundColor: '#FFFFFF',
        dark: { image: './assets/app/splash.png', backgroundColor: '#0D0E11' },
      },
    ],
    ['expo-secure-store', { faceIDPermission: false }],
    ['expo-notifications', { icon: './assets/app/notification.png', color: iconColor }],
    ['./modules/notifications/withNotificationIcon', { color: iconColor }],
    // Without the last option, recordings fail on Android, since `AUDIO_MODE` lets them continue in the background.
    ['expo-audio', { enableBackgroundRecording: true }],
    'expo-image-picker',
    ...(supportChat.appId
      ? [['@intercom/intercom-react-native', { ...supportChat, intercomRegion: 'EU' }] as [string, object]]
      : []),
  ],
};

/** On Android, an app can only ask whether an address can be opened if its scheme is listed in the manifest. */
export default withAndroidManifest(config, (change) => {
  const { manifest } = change.modResults;
  const intent = ['http', 'mailto', 'tel', 'sms', 'market'].map((scheme) => ({
    action: [{ $: { 'android:name': 'android.intent.action.VIEW' } }],
    data: [{ $: { 'android:scheme': scheme } }],
  }));
  manifest.queries = [...(manifest.queries ?? []), { intent }];
  return change;
});
