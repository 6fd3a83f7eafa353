/*
 * Describes the app and its phone. Version and build are read once, on loading, with "0.0.0" and
 * an empty string as fallbacks.
 */
import * as Application from 'expo-application';
import * as Device from 'expo-device';
import { Platform } from 'react-native';

export type PlatformName = 'android' | 'ios' | 'web';

export const platformName: PlatformName = Platform.OS === 'ios' ? 'ios' : 'android';
export const appVersion: string = Application.nativeApplicationVersion ?? '0.0.0';
export const buildNumber: string = Application.nativeBuildVersion ?? '';

export async function isEmulator(): Promise<boolean> {
  return !Device.isDevice;
}
