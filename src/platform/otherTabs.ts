/** Unfinished work by its name. */
const work = new Map<string, Promise<void>>();

/**
 * Phones run the app only once. Android's share target has its own process, but it stores no drafts and sends its message
 * at once. Only `hold` and `whenFree` are needed here too: a workspace can be left and opened again while one of its
 * messages is still being sent.
 */
export const otherTabs = {
  haveStored: (_key: string, _known?: string): boolean => false,
  tell: (_news: object): void => {},
  listen: (_listener: (news: never) => void): void => {},
  hold(name: string): () => void {
    let release = () => {};
    const end = new Promise<void>((resolve) => {
      release = resolve;
    });
    work.set(name, end);
    void end.then(() => work.delete(name));
    return release;
  },
  whenFree: async (name: string): Promise<void> => work.get(name),
};
