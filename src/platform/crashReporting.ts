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

/** Does nothing before `start`, or if no project address is set. */
export const crashReporting = {
  start(): void {
    if (!settings.SENTRY_DSN) return;
    init({
      dsn: settings.SENTRY_DSN,
      environment: settings.SENTRY_ENV || undefined,
      enableAutoPerformanceTracing: true,
      enableAppHangTracking: true,
      enableNativeCrashHandling: true,
      integrations: [reactNativeTracingIntegration(), reactNavigationIntegration({ enableTimeToInitialDisplay: true })],
    });
  },

  setUser(id: string): void {
    setUser({ id });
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
