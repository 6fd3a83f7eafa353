/**
 * Phones run the app only once. Android's share target has its own process, but it stores no drafts and sends its message
 * at once.
 */
export const otherTabs = {
  haveStored: (_key: string, _known?: string): boolean => false,
  tell: (_news: object): void => {},
  listen: (_listener: (news: never) => void): void => {},
  hold:
    (_name: string): (() => void) =>
    () => {},
  whenFree: async (_name: string): Promise<void> => {},
};
