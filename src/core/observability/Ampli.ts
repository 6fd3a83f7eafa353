import {
  type AnalyticsConfiguration,
  type AnalyticsEventOptions,
  type AnalyticsInstance,
  analytics,
} from '@/platform/analytics';
import { settings } from '@/platform/settings';

const DefaultConfiguration: AnalyticsConfiguration = {
  plan: { version: '1', branch: 'main', source: 'mobileapp', versionId: settings.AMPLITUDE_PLAN_VERSION_ID },
  ingestionMetadata: { sourceName: 'react-native-typescript-ampli', sourceVersion: '2.0.0' },
  serverZone: 'EU',
};

/** The API key of each environment of the tracking plan. */
const ApiKey = { corvalineproduction: settings.AMPLITUDE_PRODUCTION_KEY };

type Client = { apiKey: string; configuration?: AnalyticsConfiguration } | { instance: AnalyticsInstance };
type LoadOptions = { disabled?: boolean } & ({ client: Client } | { environment: keyof typeof ApiKey });

/** Sends the product analytics. Every event of the tracking plan has its method here. */
class Ampli {
  private instance?: AnalyticsInstance;
  private disabled = false;

  get isLoaded() {
    return Boolean(this.instance);
  }

  /** Creates the analytics client on the first call. Later calls only switch it on or off. */
  async load({ disabled = false, ...options }: LoadOptions) {
    this.disabled = disabled;
    if (this.instance) return;
    const client: Client = 'client' in options ? options.client : { apiKey: ApiKey[options.environment] };
    if ('instance' in client) {
      this.instance = client.instance;
      return;
    }
    if (!client.apiKey) return;
    this.instance = analytics.createInstance();
    await this.instance.init(client.apiKey, { ...DefaultConfiguration, ...client.configuration });
  }

  async identify(userId?: string, properties: Record<string, unknown> = {}, options?: AnalyticsEventOptions) {
    await this.active?.identify(properties, userId ? { ...options, user_id: userId } : options);
  }

  async screenViewed(properties: { screen: string }, options?: AnalyticsEventOptions) {
    await this.track('screen_viewed', properties, options);
  }

  async track(event: string, properties: Record<string, unknown>, options?: AnalyticsEventOptions) {
    await this.active?.track(event, properties, options);
  }

  async flush() {
    await this.active?.flush();
  }

  private get active() {
    return this.disabled ? undefined : this.instance;
  }
}

export const ampli = new Ampli();
