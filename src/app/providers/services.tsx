import { type PropsWithChildren, useEffect } from 'react';
import { enableScreens } from 'react-native-screens';
import { gifs } from '@/platform/gifs';
import { settings } from '@/platform/settings';

// Not "enableFreeze" as well: with three sleeping screens React 19.3 draws them over and over, without end.
enableScreens();
export const ScreensConfigProvider = ({ children }: PropsWithChildren) => children;

export function GiphyProvider({ children }: PropsWithChildren) {
  useEffect(() => gifs.configure(settings.GIPHY_API_KEY), []);
  return children;
}
