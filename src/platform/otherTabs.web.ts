const channel = 'BroadcastChannel' in globalThis ? new BroadcastChannel('corvaline') : undefined;

/** The same app in other tabs of this browser. They share one storage. */
export const otherTabs = {
  /** Whether the storage has another text under this key than the known one. */
  haveStored: (key: string, known?: string): boolean => (localStorage.getItem(key) ?? undefined) !== known,

  /** Calls the listeners of all other tabs. */
  tell: (news: object): void => channel?.postMessage(news),
  listen: <News extends object>(listener: (news: News) => void): void =>
    channel?.addEventListener('message', ({ data }: MessageEvent<News>) => listener(data)),

  /** Marks a piece of work as being done here, until the returned function is called or the tab is closed. */
  hold(name: string): () => void {
    let release = () => {};
    const end = new Promise<void>((resolve) => {
      release = resolve;
    });
    void navigator.locks?.request(name, () => end);
    return release;
  },
  /** Resolves as soon as no tab does that work any more. */
  whenFree: async (name: string): Promise<void> => navigator.locks?.request(name, () => {}),
};
