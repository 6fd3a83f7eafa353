import { createInstance, Identify } from '@amplitude/analytics-react-native';

export interface AnalyticsConfiguration {
  serverZone?: 'EU' | 'US';
  plan?: { version?: string; branch?: string; source?: string; versionId?: string };
  ingestionMetadata?: { sourceName?: string; sourceVersion?: string };
}

export interface AnalyticsInstance {
  init(apiKey: string, configuration?: AnalyticsConfiguration): Promise<void>;
  /** Sets the user of all further events. Without an id they belong to nobody. */
  identify(userId?: string): Promise<void>;
  track(event: string, properties?: Record<string, unknown>): Promise<void>;
  flush(): Promise<void>;
}

export const analytics = {
  createInstance(): AnalyticsInstance {
    const client = createInstance();
    return {
      async init(apiKey, configuration) {
        await client.init(apiKey, undefined, configuration).promise;
      },
      async identify(userId) {
        if (userId) client.setUserId(userId);
        // Also changes the device id, by which the service would still recognise the previous user.
        else client.reset();
        await client.identify(new Identify()).promise;
      },
      async track(event, properties) {
        await client.track(event, properties).promise;
      },
      async flush() {
        await client.flush().promise;
      },
    };
  },
};
