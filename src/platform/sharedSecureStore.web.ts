const items = new Map<string, string>();

/** Only in memory: the browser has no share extension, so credentials need not be stored a second time. */
export const sharedSecureStore = {
  async get(key: string): Promise<string | null> {
    return items.get(key) ?? null;
  },
  async set(key: string, text: string | null): Promise<void> {
    if (text === null) items.delete(key);
    else items.set(key, text);
  },
};
