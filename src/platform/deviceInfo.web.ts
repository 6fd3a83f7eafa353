/*
 * Gives the browser's answers to the same questions, with the version taken from `manifest`.
 */
import type { PlatformName } from './deviceInfo';
import { manifest } from './manifest';

export const platformName: PlatformName = 'web';
export const appVersion: string = manifest.version ?? '0.0.0';
export const buildNumber = '';

export async function isEmulator(): Promise<boolean> {
  return false;
}
