import readNativeModules from './nativeModules';
import { outside } from './outside';
import { answers, constants, handWrittenModules } from './phone';

type Definition = { isAsync: boolean; isStatic: boolean; count?: number };
type Definitions = { functions: Record<string, Definition>; classes: Record<string, Definitions> };
type Core = { modules: Record<string, object>; NativeModule: new () => object; SharedObject: new () => object };
const core = (globalThis as unknown as { expo: Core }).expo;

const toFunction = (owner: string, name: string, { isAsync, count }: Definition) =>
  function call(...values: never[]) {
    if (count !== undefined && values.length > count)
      throw new Error(`${owner}.${name} takes ${count} values on ${process.env.EXPO_OS}, not ${values.length}`);
    const answer = answers[name]?.(...values);
    return isAsync ? Promise.resolve(answer) : answer;
  };

function toClass(name: string, { functions }: Definitions) {
  const Shared = class extends core.SharedObject {};
  for (const [key, definition] of Object.entries(functions))
    Object.defineProperty(definition.isStatic ? Shared : Shared.prototype, key, {
      value: toFunction(name, key, definition),
      configurable: true,
      writable: true,
    });
  Object.assign(Shared.prototype, constants[name]);
  return Shared;
}

const found: Record<string, Definitions> = readNativeModules(process.env.EXPO_OS);
for (const [name, { functions, classes }] of Object.entries(found))
  core.modules[name] = Object.assign(
    new core.NativeModule(),
    constants[name],
    ...Object.entries(functions).map(([key, definition]) => ({ [key]: toFunction(name, key, definition) })),
    ...Object.entries(classes).map(([key, definitions]) => ({ [key]: toClass(key, definitions) })),
  );
for (const [name, members] of Object.entries(handWrittenModules))
  core.modules[name] = Object.assign(new core.NativeModule(), members);

// The preset's replacements accept every call. These only accept what the native modules really have.
jest.mock('expo-modules-core', () => {
  const requireOptionalNativeModule = (name: string) =>
    (globalThis as unknown as { expo: Core }).expo.modules[name] ?? null;
  const requireNativeModule = (name: string) => {
    const module = requireOptionalNativeModule(name);
    if (!module) throw new Error(`There is no native module "${name}" on ${process.env.EXPO_OS}`);
    return module;
  };
  return { ...jest.requireActual('expo-modules-core'), requireOptionalNativeModule, requireNativeModule };
});

// The preset replaces these files, but the tests need React Native's own code.
for (const path of ['Linking/Linking', 'AppState/AppState'])
  jest.doMock(`react-native/Libraries/${path}`, () => jest.requireActual(`react-native/Libraries/${path}`));

// Replacements that the packages themselves provide.
jest.mock('@react-native-async-storage/async-storage', () =>
  require('@react-native-async-storage/async-storage/jest/async-storage-mock'),
);
jest.mock('@react-native-community/netinfo', () => require('@react-native-community/netinfo/jest/netinfo-mock.js'));
jest.mock('react-native-keyboard-controller', () => require('react-native-keyboard-controller/jest'));
jest.mock('react-native-safe-area-context', () => require('react-native-safe-area-context/jest/mock').default);
jest.mock('react-native-worklets', () => require('react-native-worklets/lib/module/mock'));
require('react-native-gesture-handler/jestSetup');

// Our own replacements.
jest.mock('react-native/Libraries/TurboModule/TurboModuleRegistry', () => require('./turboModules'));
jest.mock('react-native-nitro-modules', () => ({ NitroModules: { createHybridObject: () => ({}) } }));
jest.mock('@legendapp/list/react-native', () => require('../listMock'));

// biome-ignore lint/suspicious/noReactNativeDeepImports: the preset leaves out what phones start with
require('react-native/Libraries/Core/setUpXHR');
jest.requireActual('expo/src/winter/FormData').installFormDataPatch(FormData);
for (const [name, value] of Object.entries(outside.lent))
  Object.defineProperty(globalThis, name, { value, configurable: true, writable: true });

const kit = require('react-native');
kit.UIManager.getViewManagerConfig = () => ({});
// Reanimated searches everything that an animation refers to for shared values.
// Without this it would search the whole package.
Object.setPrototypeOf(kit, null);
// In the preset this is a mock that stores every call, and React calls it all the time.
performance.now = () => Date.now();

afterAll(() => require('./network').switchOff());
