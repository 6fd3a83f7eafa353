import type { analytics as onPhones } from './analytics';
import { record } from './recordedCalls';

export const analytics: typeof onPhones = {
  createInstance: () => ({
    init: async (apiKey, configuration) => record('analytics', 'init', apiKey, configuration),
    identify: async (properties, options) => record('analytics', 'identify', properties, options),
    track: async (event, properties, options) => record('analytics', 'track', event, properties, options),
    flush: async () => record('analytics', 'flush'),
  }),
};
