import { openSharedStorage } from '@/platform/sharedStorage';

const KEY = 'corvaline.multiworkspace.workspaceId';
const storage = openSharedStorage(KEY);

/** The copy of the active workspace's id that carries it to the next start. */
export const storedWorkspaceId = {
  get: () => storage.getString(KEY),
  set: (id: string) => storage.set(KEY, id),
  clear: () => storage.remove(KEY),
};
