import {
  captureException,
  captureMessage,
  init,
  reactNativeTracingIntegration,
  reactNavigationIntegration,
  setTag,
  setUser,
} from '@sentry/react-native';
import { settings } from './settings';

/** The share of screen changes and requests whose duration is reported. */
const MEASURED_SHARE = 0.1;
let screenTimes: ReturnType<typeof reactNavigationIntegration> | undefined;

/** Does nothing before `start`, or if no project address is set. */
export const crashReporting = {
  start(): void {
    if (!settings.SENTRY_DSN) return;
    screenTimes = reactNavigationIntegration({ enableTimeToInitialDisplay: true });
    init({
      dsn: settings.SENTRY_DSN,
      environment: settings.SENTRY_ENV || undefined,
      enableAutoPerformanceTracing: true,
      // Without a rate nothing is measured, whatever is switched on.
      tracesSampleRate: MEASURED_SHARE,
      enableAppHangTracking: true,
      enableNativeCrashHandling: true,
      integrations: [reactNativeTracingIntegration(), screenTimes],
    });
  },

  /** Lets the service measure how long screens take to appear. Call it when the container of the navigators is ready. */
  watchNavigation(container: object): void {
    screenTimes?.registerNavigationContainer(container);
  },

  /** Names the user of all further reports. Without an id they belong to nobody. */
  setUser(id?: string): void {
    setUser(id ? { id } : null);
  },

  setTag(name: string, value: string): void {
    setTag(name, value);
  },

  captureMessage(message: string): void {
    captureMessage(message);
  },

  /** Returns the report's id, which the user can give to support. */
  captureException(error: unknown, componentStack?: string): string {
    return captureException(error, componentStack ? { contexts: { react: { componentStack } } } : undefined);
  },
};
