import { createInstance, Identify } from '@amplitude/analytics-react-native';

export interface AnalyticsEventOptions {
  user_id?: string;
  [option: string]: unknown;
}

export interface AnalyticsConfiguration {
  serverZone?: 'EU' | 'US';
  plan?: { version?: string; branch?: string; source?: string; versionId?: string };
  ingestionMetadata?: { sourceName?: string; sourceVersion?: string };
}

export interface AnalyticsInstance {
  init(apiKey: string, configuration?: AnalyticsConfiguration): Promise<void>;
  /** Stores the properties with the user. */
  identify(properties: Record<string, unknown>, options?: AnalyticsEventOptions): Promise<void>;
  track(event: string, properties?: Record<string, unknown>, options?: AnalyticsEventOptions): Promise<void>;
  flush(): Promise<void>;
}

export const analytics = {
  createInstance(): AnalyticsInstance {
    const client = createInstance();
    return {
      async init(apiKey, configuration) {
        await client.init(apiKey, undefined, configuration).promise;
      },
      async identify(properties, options) {
        const identify = new Identify();
        for (const [name, value] of Object.entries(properties)) identify.set(name, value as string);
        await client.identify(identify, options).promise;
      },
      async track(event, properties, options) {
        await client.track(event, properties, options).promise;
      },
      async flush() {
        await client.flush().promise;
      },
    };
  },
};
