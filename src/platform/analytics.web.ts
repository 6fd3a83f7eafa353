import type { analytics as onPhones } from './analytics';
import { record } from './recordedCalls';

export const analytics: typeof onPhones = {
  createInstance: () => ({
    init: async (apiKey, configuration) => record('analytics', 'init', apiKey, configuration),
    identify: async (userId) => record('analytics', 'identify', userId),
    track: async (event, properties) => record('analytics', 'track', event, properties),
    flush: async () => record('analytics', 'flush'),
  }),
};
