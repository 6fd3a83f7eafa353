import { type PropsWithChildren, useEffect } from 'react';
import { enableFreeze, enableScreens } from 'react-native-screens';
import { gifs } from '@/platform/gifs';
import { settings } from '@/platform/settings';

/** Screens that are not seen sleep: they are drawn again only when they show. */
enableScreens();
enableFreeze();
export const ScreensConfigProvider = ({ children }: PropsWithChildren) => children;

export function GiphyProvider({ children }: PropsWithChildren) {
  useEffect(() => gifs.configure(settings.GIPHY_API_KEY), []);
  return children;
}
