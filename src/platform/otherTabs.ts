/** Phones run the app only once: nobody else writes to its storage or sends its messages. */
export const otherTabs = {
  haveStored: (_key: string, _known?: string): boolean => false,
  tell: (_news: object): void => {},
  listen: (_listener: (news: never) => void): void => {},
  hold:
    (_name: string): (() => void) =>
    () => {},
  whenFree: async (_name: string): Promise<void> => {},
};
