import { createHash } from 'node:crypto';
import { outside, sandbox } from './outside';

const secrets = new Map<string, string>();
const granted = async () => ({ granted: true, status: 'granted', canAskAgain: true, expires: 'never' });
const photo = { uri: 'file:///photos/1.jpg', fileName: '1.jpg', fileSize: 3, mimeType: 'image/jpeg', type: 'image' };
const choosePhoto = async () => ({ canceled: false, assets: [photo] });
const offer = { uri: 'file:///files/offer.pdf', name: 'offer.pdf', size: 3, mimeType: 'application/pdf' };

/** The results of native functions by name, including the answers of the phone's user. All others return nothing. */
export const answers: Record<string, (...values: never[]) => unknown> = {
  getValueWithKeyAsync: async (key: string) => secrets.get(key) ?? null,
  setValueWithKeyAsync: async (text: string, key: string) => void secrets.set(key, text),
  deleteValueWithKeyAsync: async (key: string) => void secrets.delete(key),
  getPermissionsAsync: granted,
  requestPermissionsAsync: granted,
  requestRecordingPermissionsAsync: granted,
  requestCameraPermissionsAsync: granted,
  getMediaLibraryPermissionsAsync: granted,
  requestMediaLibraryPermissionsAsync: granted,
  launchImageLibraryAsync: choosePhoto,
  launchCameraAsync: choosePhoto,
  getDocumentAsync: async () => ({ canceled: false, assets: [offer] }),
  getContactsAsync: async () => ({ data: [{ firstName: 'Ada', phoneNumbers: [{ number: '+49 30 1234567' }] }] }),
  getAssetsAsync: async () => ({ assets: [{ id: '1', ...photo, filename: '1.jpg' }], hasNextPage: false }),
  getLocales: () => [{ languageTag: 'en-US', languageCode: 'en', regionCode: 'US', textDirection: 'ltr' }],
  getLoadedFonts: () => [],
  getStatus: () => ({ durationMillis: 1500, metering: -20, isRecording: true, canRecord: true }),
  // iOS does not answer.
  stop: () => (process.env.EXPO_OS === 'android' ? { url: 'file:///caches/voice.aac' } : null),
  getItems: async () => [{ type: 'text', value: 'Shared text' }],
  read: async () => ({ peaks: process.env.EXPO_OS === 'android' ? '[1,2,3]' : [1, 2, 3], duration: 1000 }),
  openAuthSessionAsync: async (url: string) => ({ type: 'success', url: await signInOnPage(url) }),
  // Android opens the browser. The result then reaches the app like any other link.
  openBrowserAsync: async (url: string) => {
    showApp(false);
    void signInOnPage(url).then((address) => {
      openAddress(address);
      showApp(true);
    });
    return { type: 'opened' };
  },
};

/** When the protected storage of iOS may be used. */
export const secureStore = { AFTER_FIRST_UNLOCK: 0 };

/** What native modules have besides functions. */
export const constants: Record<string, object> = {
  ExpoSecureStore: secureStore,
  ExpoMediaLibrary: { MediaType: { photo: 'photo' }, SortBy: { creationTime: 'creationTime' } },
  AudioRecorder: { uri: 'file:///caches/voice.aac' },
  FileSystemFile: { exists: true },
};

/** Modules whose source `nativeModules.js` cannot read. */
export const handWrittenModules: Record<string, object> = {
  ExpoApplication: {
    applicationId: 'com.corvalinemobile',
    nativeApplicationVersion: '1.0.0',
    nativeBuildVersion: '1',
  },
  ExpoCrypto: {
    randomUUID: () => outside.crypto.randomUUID(),
    getRandomValues: (values: Uint8Array<ArrayBuffer>) => outside.crypto.getRandomValues(values),
    digestStringAsync: async (_algorithm: string, text: string, { encoding }: { encoding: 'hex' | 'base64' }) =>
      createHash('sha256').update(text).digest(encoding),
  },
  ExpoHaptics: { notificationAsync: async () => {}, impactAsync: async () => {}, performHapticsAsync: async () => {} },
};

const tell = (event: string, value: object) => require('react-native').DeviceEventEmitter.emit(event, value);

const openAddress = (url: string) => tell('url', { url });

/** Shows or hides the app, as if the user had changed to another one. */
const showApp = (isActive: boolean) => tell('appStateDidChange', { app_state: isActive ? 'active' : 'background' });

/** Signs in as Jana Petersen. Returns the address to which the page then leads. */
async function signInOnPage(url: string) {
  const accounts = [...sandbox.control.world.accounts.values()];
  const account = accounts.find(({ firstName, lastName }) => `${firstName} ${lastName}` === 'Jana Petersen')?.id ?? '';
  const body = new URLSearchParams({ account });
  const answer = await outside.fetch(url, { method: 'POST', redirect: 'manual', body });
  return answer.headers.get('location') ?? '';
}
