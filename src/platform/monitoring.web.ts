/*
 * Hands each monitoring call and its arguments to `record` instead of a monitoring library, and
 * needs no client token.
 */
import type { monitoring as onPhones } from './monitoring';
import { record } from './recordedCalls';

export const monitoring: typeof onPhones = {
  start: async () => record('monitoring', 'start'),
  setUser: async (id, extraInfo) => record('monitoring', 'setUser', id, extraInfo),
  trackView: async (key, name) => record('monitoring', 'trackView', key, name),
};
