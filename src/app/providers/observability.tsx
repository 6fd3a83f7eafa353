import { type PropsWithChildren, useEffect } from 'react';
import { Logger } from '@/core/helpers/Logger';
import { ampli } from '@/core/observability/Ampli';
import { CrashBoundary } from '@/platform/CrashBoundary';
import { crashReporting } from '@/platform/crashReporting';
import { isEmulator } from '@/platform/deviceInfo';
import { monitoring } from '@/platform/monitoring';
import { push } from '@/platform/push';
import { recording } from '@/platform/recording';
import { settings } from '@/platform/settings';
import { identifyAnonymously } from '../handleUserLogin';
import { FatalError } from './FatalError';

async function startCrashReporting() {
  if (await isEmulator()) return Logger.warn('SENTRY', 'Skipping Sentry configuration due to using emulator.');
  crashReporting.start();
  Logger.success('SENTRY', 'Successfully configured Sentry.');
}

async function startMonitoring() {
  if (await isEmulator()) return;
  try {
    await monitoring.start();
    Logger.success('DATADOG', 'Successfully configured service');
  } catch (error) {
    Logger.error('DATADOG', 'Failed to configure service', error);
  }
}

/** Always catches crashes, but sends reports only from real devices. */
export function SentryProvider({ children }: PropsWithChildren) {
  useEffect(() => void startCrashReporting(), []);
  return <CrashBoundary fallback={(crash) => <FatalError {...crash} />}>{children}</CrashBoundary>;
}

export function DataDogProvider({ children }: PropsWithChildren) {
  useEffect(() => void startMonitoring(), []);
  return children;
}

// Not in an effect: the effects of the components inside run earlier and already use the service.
push.setAppId(settings.ONESIGNAL_APP_ID);
export const OneSignalProvider = ({ children }: PropsWithChildren) => children;

export function LaunchDarklyProvider({ children }: PropsWithChildren) {
  useEffect(() => void identifyAnonymously(), []);
  return children;
}

// Not in an effect, so that the recording also has the first screen.
recording.start();
export const UXCamProvider = ({ children }: PropsWithChildren) => children;

export function AmpliProvider({ children }: PropsWithChildren) {
  useEffect(() => void ampli.load(settings.AMPLITUDE_API_KEY), []);
  return children;
}
