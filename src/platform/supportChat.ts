import Intercom, { Space } from '@intercom/intercom-react-native';
import { settings } from './settings';

export interface SupportChatUser {
  email?: string;
  userId?: string;
  languageOverride?: string;
  customAttributes?: Record<string, string>;
  companies?: { id: string; name: string }[];
}

/** The native projects start the chat with the keys from the build. Without them it does nothing. */
const isThere = () => Boolean(settings.INTERCOM_APP_ID);

let currentUserId: string | undefined;

export const supportChat = {
  /** People have another user in each workspace. The chat takes a new one only after the old one has left. */
  async signIn(user: SupportChatUser): Promise<void> {
    if (!isThere()) return;
    const isChange = currentUserId !== undefined && currentUserId !== user.userId;
    currentUserId = user.userId;
    if (isChange) await Intercom.logout();
    await Intercom.loginUserWithUserAttributes(user);
  },

  async update(user: SupportChatUser): Promise<void> {
    if (isThere()) await Intercom.updateUser(user);
  },

  async signOut(): Promise<void> {
    currentUserId = undefined;
    if (isThere()) await Intercom.logout();
  },

  async openHelpCenter(): Promise<void> {
    if (isThere()) await Intercom.presentSpace(Space.helpCenter);
  },

  async openMessageComposer(): Promise<void> {
    if (isThere()) await Intercom.presentMessageComposer();
  },
};
