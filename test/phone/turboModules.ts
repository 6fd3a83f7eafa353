import { listening, Networking, WebSocketModule } from './network';

// biome-ignore lint/suspicious/noReactNativeDeepImports: this file stands in for React Native's registry of native modules
const { default: ofPreset } = require('react-native/Libraries/BatchedBridge/NativeModules');
const folders = { CacheDir: '/caches', DocumentDir: '/documents', DownloadDir: '/downloads' };

/**
 * For modules of other packages. All their functions accept every call and return nothing, except for the constants, of
 * which only those of `ReactNativeBlobUtil` are needed.
 */
const makeSilent = (): object =>
  new Proxy({} as Record<string | symbol, unknown>, {
    get(made, key) {
      if (typeof key === 'symbol' || ['then', 'toJSON', '$$typeof'].includes(key)) return undefined;
      made[key] ??= key === 'getConstants' ? () => folders : jest.fn(async () => null);
      return made[key];
    },
    has: () => true,
  });

const Links = {
  ...listening,
  getInitialURL: async () => null,
  canOpenURL: async () => true,
  openURL: jest.fn(async () => true),
  openSettings: jest.fn(async () => {}),
};
const AppState = {
  ...listening,
  getConstants: () => ({ initialAppState: 'active' }),
  getCurrentAppState: (tell: (state: object) => void) => tell({ app_state: 'active' }),
};

const modules: Record<string, object> = {
  ...ofPreset,
  Networking,
  WebSocketModule,
  AppState,
  LinkingManager: Links,
  IntentAndroid: Links,
  // These are requested as optional modules but used without a check.
  ReactNativeBlobUtil: makeSilent(),
  RNSModule: makeSilent(),
};

// Older packages read their modules from this list.
for (const name of ['IntercomEventEmitter', 'IntercomModule', 'AmplitudeReactNative']) ofPreset[name] = makeSilent();
Object.assign(ofPreset.DevSettings, listening);

export const get = (name: string): object | null => modules[name] ?? null;
export function getEnforcing(name: string): object {
  modules[name] ??= makeSilent();
  return modules[name];
}
