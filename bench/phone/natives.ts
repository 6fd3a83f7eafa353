import { version } from 'react-native-nitro-modules/package.json';
import defaultFlags from 'react-native-reanimated/src/featureFlags/staticFlags.json';
import { reanimated } from '../../package.json';

type Natives = Record<PropertyKey, unknown>;
type Tell = (...values: unknown[]) => void;

export type Phone = {
  /** The app's configuration at build time. */
  manifest?: object;
  /** What the app has stored on the phone, by key. Only `AsyncStorage` is always empty. */
  kept: Record<string, string>;
  /** The only origin that answers requests. */
  origin?: string;
  /** Sends a native event to the app. */
  emit: (event: string, values: unknown[]) => void;
};

const SCREEN = { width: 390, height: 844, scale: 2, fontScale: 1 };
const LOCALE = { languageTag: 'en-US', languageCode: 'en', regionCode: 'US', textDirection: 'ltr' };
/** The flags with which Reanimated is built for phones. */
const animationFlags = { ...defaultFlags, ...reanimated.staticFeatureFlags };
/** The constants of all native modules together. */
const constants = {
  Version: 35,
  reactNativeVersion: { major: 0, minor: 88, patch: 2 },
  Dimensions: { window: SCREEN, screen: SCREEN },
  initialWindowMetrics: { insets: { top: 24, bottom: 24, left: 0, right: 0 }, frame: { x: 0, y: 0, ...SCREEN } },
  isRTL: false,
};

/** Replaces a native object. It has the given members. All others are functions that return another such object. */
export function standIn(name: string, members: Natives = {}): object {
  const target = () => {};
  // All functions have these properties. Remove them, because native members may have the same names.
  for (const key of ['name', 'length']) Reflect.deleteProperty(target, key);
  return new Proxy(Object.assign(target, members), {
    get(own, key) {
      if (Object.hasOwn(own, key)) return Reflect.get(own, key);
      if (key === Symbol.toPrimitive) return () => 0;
      // The object must not look like a promise or an iterable.
      if (typeof key === 'symbol' || key === 'then') return undefined;
      if (key === 'getConstants') return () => constants;
      return standIn(key);
    },
    apply: () => (name.endsWith('Async') ? Promise.resolve(standIn(name)) : standIn(name)),
    has: () => true,
  });
}

/** Returns native modules by name and creates unknown ones. Null means that the phone does not have the module. */
function registry(known: Record<string, object | null>) {
  const made: Record<string, object | null> = {};
  return (name: string) => {
    if (!(name in made)) made[name] = known[name] === null ? null : standIn(name, known[name] as Natives);
    return made[name] ?? null;
  };
}

export function createNatives({ manifest, kept, origin, emit }: Phone) {
  const load = (url: string, options: RequestInit) =>
    origin && url.startsWith(origin) ? fetch(url, options) : Promise.reject(new Error('The phone is offline'));

  // Expo's class extends this one and has getters with the same names, which refuse the values that `start` assigns.
  // As fields, the members exist in each object itself and take precedence over the getters.
  class NativeResponse {
    answer?: Response;
    status = 0;
    url = '';
    _rawHeaders: [string, string][] = [];
    addListener = () => ({ remove() {} });
    text = () => this.answer?.text();
    arrayBuffer = () => this.answer?.arrayBuffer();
  }
  class NativeRequest {
    constructor(readonly response: NativeResponse) {}
    async start(
      address: string,
      { method, headers }: { method: string; headers: [string, string][] },
      body?: BodyInit,
    ) {
      const answer = await load(address, { method, headers, body });
      const { status, url } = answer;
      Object.assign(this.response, { answer, status, url, _rawHeaders: [...answer.headers] });
    }
    cancel() {}
  }

  const getExpoModule = registry({
    ExpoGo: null,
    ExpoUpdates: null,
    ExponentConstants: { manifest },
    ExpoFetchModule: { NativeRequest, NativeResponse },
    ExpoFontLoader: { getLoadedFonts: () => [] },
    ExpoLocalization: { getLocales: () => [LOCALE], getCalendars: () => [LOCALE] },
    ExpoSecureStore: { getValueWithKeyAsync: async (key: string) => kept[key] ?? null },
  });

  const getModule = registry({
    ExpoGo: null,
    ExpoUpdates: null,
    LinkingManager: null,
    NativeReactNativeFeatureFlagsCxx: null,
    PlatformLocalStorage: null,
    RNC_AsyncSQLiteDBStorage: null,
    Appearance: { getColorScheme: () => 'light' },
    AppState: { getConstants: () => ({ initialAppState: 'active' }) },
    IntentAndroid: { getInitialURL: async () => null },
    NativeMicrotasksCxx: { queueMicrotask },
    Networking: {
      async sendRequest(
        method: string,
        url: string,
        id: number,
        headers: [string, string][],
        data?: { string?: string },
      ) {
        const answer = await load(url, { method, headers, body: data?.string }).catch(() => undefined);
        if (answer) {
          emit('didReceiveNetworkResponse', [id, answer.status, Object.fromEntries(answer.headers), answer.url]);
          emit('didReceiveNetworkData', [id, await answer.text()]);
        }
        emit('didCompleteNetworkResponse', [id, answer ? null : 'Offline', false]);
      },
    },
    RNCAsyncStorage: {
      multiGet: (keys: string[], tell: Tell) =>
        tell(
          null,
          keys.map((key) => [key, null]),
        ),
      multiSet: (_pairs: unknown, tell: Tell) => tell(null),
      multiRemove: (_keys: unknown, tell: Tell) => tell(null),
    },
    RNCNetInfo: { getCurrentState: async () => ({ type: 'wifi', isConnected: true, isInternetReachable: true }) },
  });

  const storage = standIn('storage', { getString: (key: string) => kept[key] });
  const hybrids = registry({ MMKVFactory: { createMMKV: () => storage } });
  const byName = (get: (name: string) => unknown) =>
    new Proxy({}, { get: (_target, key) => (typeof key === 'string' && get(key)) || undefined });

  return {
    expo: standIn('expo', { modules: byName(getExpoModule) }),
    __turboModuleProxy: (name: string) => (name === 'NitroModules' ? { install() {} } : getModule(name)),
    nativeModuleProxy: byName(getModule),
    NitroModulesProxy: standIn('nitro', { version, createHybridObject: hybrids }),
    __workletsModuleProxy: standIn('worklets'),
    __reanimatedModuleProxy: standIn('reanimated', {
      getStaticFeatureFlag: (name: keyof typeof defaultFlags) => animationFlags[name],
      getSettledUpdates: () => [],
    }),
  };
}
