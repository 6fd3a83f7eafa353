type Natives = Record<PropertyKey, unknown>;
type Tell = (...values: unknown[]) => void;

export type Phone = {
  /** The build's configuration, as the system hands it to the app. */
  manifest?: object;
  /** What the app has kept on the phone, by key, wherever it looks for it. */
  kept: Record<string, string>;
  /** Only this address answers. */
  origin?: string;
  /** Hands an event of the phone to the app. */
  emit: (event: string, values: unknown[]) => void;
};

const SCREEN = { width: 390, height: 844, scale: 2, fontScale: 1 };
const LOCALE = { languageTag: 'en-US', languageCode: 'en', regionCode: 'US', textDirection: 'ltr' };
/** What all modules together say of themselves. */
const constants = {
  Version: 35,
  reactNativeVersion: { major: 0, minor: 88, patch: 2 },
  Dimensions: { window: SCREEN, screen: SCREEN },
  initialWindowMetrics: { insets: { top: 24, bottom: 24, left: 0, right: 0 }, frame: { x: 0, y: 0, ...SCREEN } },
  isRTL: false,
};

/** A native thing with the members given here. Each other one is a function, which answers with another such thing. */
export function standIn(name: string, members: Natives = {}): object {
  const target = () => {};
  // Every function has these two, which would hide what the native thing calls so.
  for (const key of ['name', 'length']) Reflect.deleteProperty(target, key);
  return new Proxy(Object.assign(target, members), {
    get(own, key) {
      if (Object.hasOwn(own, key)) return Reflect.get(own, key);
      if (key === Symbol.toPrimitive) return () => 0;
      // Neither a promise nor a list.
      if (typeof key === 'symbol' || key === 'then') return undefined;
      if (key === 'getConstants') return () => constants;
      return standIn(key);
    },
    apply: () => (name.endsWith('Async') ? Promise.resolve(standIn(name)) : standIn(name)),
    has: () => true,
  });
}

/** Answers by name, and makes the rest as it is asked for. Null: the phone has no such thing. */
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

  // The app's class adds to this one. Only members that stand here from the start can be filled in later.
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
        data: { string?: string },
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
    NitroModulesProxy: standIn('nitro', { version: '0.37.2', createHybridObject: hybrids }),
    __workletsModuleProxy: standIn('worklets'),
    __reanimatedModuleProxy: standIn('reanimated'),
  };
}
