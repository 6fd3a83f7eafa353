import { openSharedStorage } from '@/platform/sharedStorage';

const KEY = 'corvaline.multiworkspace.workspaceId';
const storage = openSharedStorage(KEY);

/** The active workspace's id as stored on the device, so that the next start opens the same workspace. */
export const storedWorkspaceId = {
  get: () => storage.getString(KEY),
  set: (id: string) => storage.set(KEY, id),
  clear: () => storage.remove(KEY),
};
