import { useState, useSyncExternalStore } from 'react';
import { openSharedStorage } from '@/platform/sharedStorage';
import { useWorkspaceContext } from './WorkspaceContext';

const storage = openSharedStorage('corvaline.workspaces');

const getWorkspaceScopedStorageKey = (key: string, workspaceId: string) => `${key}.${workspaceId}`;

function parse<Value>(text: string | undefined, defaultValue: Value): Value {
  if (text === undefined) return defaultValue;
  try {
    return (JSON.parse(text) as Value | null) ?? defaultValue;
  } catch {
    // An unreadable value counts as missing. The next change overwrites it.
    return defaultValue;
  }
}

/**
 * A value that is stored on the device for each workspace separately. Without
 * an active workspace it is only kept in memory.
 */
export function useWorkspaceLocalStorageState<Value>(baseKey: string, defaultValue: Value) {
  const { workspaceId } = useWorkspaceContext();
  const [inMemory, setInMemory] = useState(defaultValue);
  const key = workspaceId && getWorkspaceScopedStorageKey(baseKey, workspaceId);
  const readText = () => (key ? storage.getString(key) : undefined);
  const text = useSyncExternalStore(storage.subscribe, readText);

  function setValue(next: Value | ((previous: Value) => Value)) {
    if (!key) return setInMemory(next);
    const previous = parse(storage.getString(key), defaultValue);
    storage.set(key, JSON.stringify(next instanceof Function ? next(previous) : next));
  }

  return [key ? parse(text, defaultValue) : inMemory, setValue] as const;
}
