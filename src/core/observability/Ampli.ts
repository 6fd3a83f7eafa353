import { type AnalyticsConfiguration, type AnalyticsInstance, analytics } from '@/platform/analytics';
import { settings } from '@/platform/settings';

const CONFIGURATION: AnalyticsConfiguration = {
  plan: { version: '1', branch: 'main', source: 'mobileapp', versionId: settings.AMPLITUDE_PLAN_VERSION_ID },
  ingestionMetadata: { sourceName: 'react-native-typescript-ampli', sourceVersion: '2.0.0' },
  serverZone: 'EU',
};

/** Sends the product analytics. Every event of the tracking plan has its method here. Does nothing before `load`. */
class Ampli {
  private instance?: AnalyticsInstance;

  /** Only the first call with a key has an effect. */
  async load(apiKey: string) {
    if (this.instance || !apiKey) return;
    this.instance = analytics.createInstance();
    await this.instance.init(apiKey, CONFIGURATION);
  }

  /** Names the user of all further events. Without an id they belong to nobody. */
  async identify(userId?: string) {
    await this.instance?.identify(userId);
  }

  async screenViewed(screen: string) {
    await this.instance?.track('screen_viewed', { screen });
  }

  async flush() {
    await this.instance?.flush();
  }
}

export const ampli = new Ampli();
