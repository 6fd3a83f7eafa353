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

/** Silent until `start`, and for ever without a project address. */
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

  setUser(id: string | null): void {
    setUser(id === null ? null : { id });
  },

  setTag(name: string, value: string): void {
    setTag(name, value);
  },

  captureMessage(message: string): void {
    captureMessage(message);
  },

  /** Returns the id under which support finds the report. */
  captureException(error: unknown, componentStack?: string): string {
    return captureException(error, componentStack ? { contexts: { react: { componentStack } } } : undefined);
  },
};
