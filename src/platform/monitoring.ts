import {
  CoreConfiguration,
  DdRum,
  DdSdkReactNative,
  PropagatorType,
  RumConfiguration,
  TrackingConsent,
} from '@datadog/mobile-react-native';
import { settings } from './settings';

let currentView: string | undefined;

/** Real-user monitoring. Does nothing without a client token. */
export const monitoring = {
  async start(): Promise<void> {
    if (!settings.DATA_DOG_CLIENT_TOKEN) return;
    const hosts = settings.DATA_DOG_FIRST_PARTY_HOSTS.split(',').filter(Boolean);
    // Only requests are tracked here. The session recording covers interactions, the crash reports cover errors.
    const [interactions, resources, errors] = [false, true, false];
    const rumConfiguration = new RumConfiguration(settings.DATA_DOG_APPLICATION_ID, interactions, resources, errors, {
      nativeCrashReportEnabled: true,
      // No sessions are reported, but requests still carry the ids by which the platform traces them.
      sessionSampleRate: 0,
      resourceTraceSampleRate: 80,
      trackBackgroundEvents: true,
      firstPartyHosts: hosts.map((match) => ({ match, propagatorTypes: [PropagatorType.DATADOG] })),
    });
    await DdSdkReactNative.initialize(
      new CoreConfiguration(
        settings.DATA_DOG_CLIENT_TOKEN,
        settings.DATA_DOG_ENVIRONMENT_NAME,
        TrackingConsent.GRANTED,
        { site: 'EU1', rumConfiguration },
      ),
    );
  },

  /** Names the user of all further reports. Without an id they belong to nobody. */
  async setUser(id?: string, extraInfo: Record<string, unknown> = {}): Promise<void> {
    if (!settings.DATA_DOG_CLIENT_TOKEN) return;
    await (id ? DdSdkReactNative.setUserInfo({ id, extraInfo }) : DdSdkReactNative.clearUserInfo());
  },

  /** Call it with the key and name of every route that gets the focus. */
  async trackView(key: string, name: string): Promise<void> {
    if (!settings.DATA_DOG_CLIENT_TOKEN || key === currentView) return;
    const previous = currentView;
    // Set before waiting: another route may get the focus while these calls run.
    currentView = key;
    await Promise.all([previous && DdRum.stopView(previous), DdRum.startView(key, name)]);
  },
};
