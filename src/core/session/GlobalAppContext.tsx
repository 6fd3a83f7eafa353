/*
 * Hands the presentation options and their setter down the component tree. The provider takes both
 * from `useWorkspaceLocalStorageState`, so each workspace has its own stored options, and without
 * an active workspace they live only in memory. Components read them through the hook, which
 * throws outside the provider.
 */
import { createContext, type PropsWithChildren, use } from 'react';
import { useWorkspaceLocalStorageState } from './useWorkspaceLocalStorageState';

/**
 * The settings for what the lists of the inbox and the team chat show. A
 * setting that is missing in the stored value is off.
 */
export type PresentationOptions = {
  showLabelsInConversationList?: boolean;
  showAssigneesInConversationList?: boolean;
  showInboxesInConversationList?: boolean;
  showGroupsInTeamChatList?: boolean;
  showDirectsInTeamChatList?: boolean;
  showUnreadConversationsInTeamChatList?: boolean;
};

/**
 * Used as a whole when nothing is stored, and not merged into a stored value: if only `{
 * showLabelsInConversationList: false }` is stored, the other five are undefined and thus off.
 */
const defaults: PresentationOptions = {
  showLabelsInConversationList: true,
  showAssigneesInConversationList: true,
  showInboxesInConversationList: true,
  showGroupsInTeamChatList: true,
  showDirectsInTeamChatList: true,
  showUnreadConversationsInTeamChatList: true,
};

type GlobalAppContextValue = {
  presentationOptions: PresentationOptions;
  /**
   * The result replaces the whole object. To change one setting, pass a function and spread
   * `previous`.
   */
  setPresentationOptions: (
    next: PresentationOptions | ((previous: PresentationOptions) => PresentationOptions),
  ) => void;
};

const GlobalAppContext = createContext<GlobalAppContextValue | null>(null);

export function useGlobalAppContext() {
  const value = use(GlobalAppContext);
  if (!value) throw new Error('useGlobalAppContext must be used within GlobalAppContextProvider');
  return value;
}

export function GlobalAppContextProvider({ children }: PropsWithChildren) {
  const [presentationOptions, setPresentationOptions] = useWorkspaceLocalStorageState(
    'corvaline-appearance-options',
    defaults,
  );
  return <GlobalAppContext value={{ presentationOptions, setPresentationOptions }}>{children}</GlobalAppContext>;
}
