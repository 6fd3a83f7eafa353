import { record } from './recordedCalls';
import type { supportChat as onPhones } from './supportChat';

export const supportChat: typeof onPhones = {
  signIn: async (user) => record('supportChat', 'signIn', user),
  update: async (user) => record('supportChat', 'update', user),
  signOut: async () => record('supportChat', 'signOut'),
  openHelpCenter: async () => record('supportChat', 'openHelpCenter'),
  openMessageComposer: async () => record('supportChat', 'openMessageComposer'),
};
