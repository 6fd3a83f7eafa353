import * as Sentry from '@sentry/react-native';
import { settings } from './settings';

/** Silent until `start`, and for ever without a project address. */
export const crashReporting = {
  start(): void {
    if (!settings.SENTRY_DSN) return;
    Sentry.init({
      dsn: settings.SENTRY_DSN,
      environment: settings.SENTRY_ENV || undefined,
      enableAutoPerformanceTracing: true,
      enableAppHangTracking: true,
      enableNativeCrashHandling: true,
      integrations: [
        Sentry.reactNativeTracingIntegration(),
        Sentry.reactNavigationIntegration({ enableTimeToInitialDisplay: true }),
      ],
    });
  },

  setUser(id: string | null): void {
    Sentry.setUser(id === null ? null : { id });
  },

  setTag(name: string, value: string): void {
    Sentry.setTag(name, value);
  },

  captureMessage(message: string): void {
    Sentry.captureMessage(message);
  },

  /** Returns the id under which support finds the report. */
  captureException(error: unknown, componentStack?: string): string {
    return Sentry.captureException(error, componentStack ? { contexts: { react: { componentStack } } } : undefined);
  },
};
