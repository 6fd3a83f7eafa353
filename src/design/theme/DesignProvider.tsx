import { type PropsWithChildren, useEffect, useState } from 'react';
import { Appearance } from 'react-native';
import { installBrowserStyles } from '@/platform/browserStyles';
import { AlertHost } from '../alerts/AlertHost';
import { loadFonts } from '../text/loadFonts';
import { themeRestored, useThemeStore } from './themeStore';

async function prepare() {
  installBrowserStyles();
  await Promise.all([loadFonts(), themeRestored]);
  useThemeStore.getState().sync(Appearance.getColorScheme());
}

/** Holds the first draw back until its letters and its look are known: neither changes before the user's eyes. */
export function DesignProvider({ children }: PropsWithChildren) {
  const [isReady, setIsReady] = useState(false);

  useEffect(() => {
    prepare().then(() => setIsReady(true));
  }, []);

  if (!isReady) return null;
  return (
    <>
      {children}
      <AlertHost />
    </>
  );
}
