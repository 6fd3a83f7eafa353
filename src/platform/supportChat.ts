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

export const supportChat = {
  async signIn(user: SupportChatUser): Promise<void> {
    if (isThere()) await Intercom.loginUserWithUserAttributes(user);
  },

  async update(user: SupportChatUser): Promise<void> {
    if (isThere()) await Intercom.updateUser(user);
  },

  async signOut(): Promise<void> {
    if (isThere()) await Intercom.logout();
  },

  async openHelpCenter(): Promise<void> {
    if (isThere()) await Intercom.presentSpace(Space.helpCenter);
  },

  async openMessageComposer(): Promise<void> {
    if (isThere()) await Intercom.presentMessageComposer();
  },
};
