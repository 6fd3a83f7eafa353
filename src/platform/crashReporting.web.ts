import type { crashReporting as onPhones } from './crashReporting';
import { record } from './recordedCalls';

export const crashReporting: typeof onPhones = {
  start: () => record('crashReporting', 'start'),
  watchNavigation: () => {},
  setUser: (id) => record('crashReporting', 'setUser', id),
  setTag: (name, value) => record('crashReporting', 'setTag', name, value),
  captureMessage: (message) => record('crashReporting', 'captureMessage', message),
  captureException(error) {
    record('crashReporting', 'captureException', error);
    return crypto.randomUUID().replace(/-/g, '');
  },
};
