import { record } from './recorder';
import type { shareBridge as onPhones } from './shareBridge';

export const shareBridge: typeof onPhones = {
  getItems: async () => [],
  openUrl: (url) => record('shareBridge', 'openUrl', url),
  close: () => record('shareBridge', 'close'),
};
