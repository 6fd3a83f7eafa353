import type { crashReporting as onPhones } from './crashReporting';
import { record } from './recordedCalls';

export const crashReporting: typeof onPhones = {
  start: () => record('crashReporting', 'start'),
  watchNavigation: () => {},
  setUser: (id) => record('crashReporting', 'setUser', id),
  setTag: (name, value) => record('crashReporting', 'setTag', name, value),
  captureMessage: (message) => record('crashReporting', 'captureMessage', message),
  captureException(error) {
    // Not the error itself: that of a request contains its token, which the next user of this page could read.
    record('crashReporting', 'captureException', String(error));
    return crypto.randomUUID().replace(/-/g, '');
  },
};
