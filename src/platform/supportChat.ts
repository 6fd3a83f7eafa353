import Intercom, { Space } from '@intercom/intercom-react-native';
import { settings } from './settings';

interface SupportChatUser {
  email?: string;
  userId?: string;
  languageOverride?: string;
  customAttributes?: Record<string, string>;
  companies?: { id: string; name: string }[];
}

/** The native projects start the chat with the keys from the build. Without them it does nothing. */
const isThere = () => Boolean(settings.INTERCOM_APP_ID);

export const supportChat = {
  /**
   * People have another user in each workspace. The chat takes a new one only after the old one has left, and it keeps the
   * old one when the app ends.
   */
  async signIn(user: SupportChatUser): Promise<void> {
    if (!isThere()) return;
    const known = (await Intercom.isUserLoggedIn()) ? await Intercom.fetchLoggedInUserAttributes() : undefined;
    if (known && known.userId !== user.userId) await Intercom.logout();
    await Intercom.loginUserWithUserAttributes(user);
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
