import { type PropsWithChildren, useEffect } from 'react';
import { Platform } from 'react-native';
import { enableScreens } from 'react-native-screens';
import { gifs } from '@/platform/gifs';
import { settings } from '@/platform/settings';

// Phones use native screens anyway. There the call would only check that they are installed, and collect the properties of
// all native views for that.
// Do not call `enableFreeze` as well: with three frozen screens React 19.3 renders them again and again without end.
if (Platform.OS === 'web') enableScreens();
export const ScreensConfigProvider = ({ children }: PropsWithChildren) => children;

export function GiphyProvider({ children }: PropsWithChildren) {
  useEffect(() => gifs.configure(settings.GIPHY_API_KEY), []);
  return children;
}
