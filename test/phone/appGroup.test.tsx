import { onIOS } from './systemTests';

jest.mock('react-native-nitro-modules', () => {
  const values = new Map<string, string>();
  const file = {
    getString: (key: string) => values.get(key),
    set: (key: string, text: string) => values.set(key, text),
  };
  const native: Record<string, object> = {
    MMKVFactory: { initializeMMKV() {}, createMMKV: () => file },
    MMKVPlatformContext: {
      getBaseDirectory: () => '/documents/mmkv',
      getAppGroupDirectory() {
        throw new Error('Container for AppGroup "group.com.corvalinemobile" not accessible');
      },
    },
  };
  return { NitroModules: { createHybridObject: (name: string) => native[name] } };
});

onIOS('a build that was signed without the app group starts and remembers the workspace', () => {
  // With this variable the storage library replaces itself and never looks for the folder of the group.
  delete process.env.JEST_WORKER_ID;
  const { storedWorkspaceId } = require('@/core/session/storedWorkspaceId');
  storedWorkspaceId.set('main');
  expect(storedWorkspaceId.get()).toBe('main');
});
