import { createMMKV } from 'react-native-mmkv';

const KEY = 'corvaline.multiworkspace.workspaceId';
const storage = createMMKV({ id: KEY });

/** The copy of the active workspace's id that carries it to the next start. */
export const storedWorkspaceId = {
  get: () => storage.getString(KEY),
  set: (id: string) => storage.set(KEY, id),
  clear: () => storage.remove(KEY),
};
