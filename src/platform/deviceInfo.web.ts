import Constants from 'expo-constants';
import type { PlatformName } from './deviceInfo';

export const platformName: PlatformName = 'web';
export const appVersion: string = Constants.expoConfig?.version ?? '0.0.0';
export const buildNumber = '';

export async function isEmulator(): Promise<boolean> {
  return false;
}
