const items = new Map<string, string>();

/** In memory only: the browser has no extension, and credentials need no second copy there. */
export const sharedSecureStore = {
  async get(key: string): Promise<string | null> {
    return items.get(key) ?? null;
  },
  async set(key: string, text: string | null): Promise<void> {
    if (text === null) items.delete(key);
    else items.set(key, text);
  },
};
