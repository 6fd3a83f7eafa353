import { type PropsWithChildren, useEffect } from 'react';
import { enableScreens } from 'react-native-screens';
import { gifs } from '@/platform/gifs';
import { settings } from '@/platform/settings';

// Do not call `enableFreeze` as well: with three frozen screens React 19.3 renders them again and again without end.
enableScreens();
export const ScreensConfigProvider = ({ children }: PropsWithChildren) => children;

export function GiphyProvider({ children }: PropsWithChildren) {
  useEffect(() => gifs.configure(settings.GIPHY_API_KEY), []);
  return children;
}
