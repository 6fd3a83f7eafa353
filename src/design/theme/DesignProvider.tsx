import { type ComponentType, type PropsWithChildren, useEffect, useState } from 'react';
import { Appearance } from 'react-native';
import { loadPatiently } from '@/core/helpers/loadPatiently';
import { afterSplash } from '@/platform/afterSplash';
import { installBrowserStyles } from '@/platform/browserStyles';
import { loadFonts } from '../text/loadFonts';
import { themeRestored, useThemeStore } from './themeStore';

async function prepare() {
  installBrowserStyles();
  await Promise.all([loadFonts(), themeRestored]);
  useThemeStore.getState().sync(Appearance.getColorScheme());
}

/** Alerts wait in their queue until somebody can draw them. */
function LateAlertHost() {
  const [Host, setHost] = useState<ComponentType>();
  useEffect(
    () =>
      afterSplash(async () => {
        const { AlertHost } = await loadPatiently(() => import('../alerts/AlertHost'));
        setHost(() => AlertHost);
      }),
    [],
  );
  return Host && <Host />;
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
      <LateAlertHost />
    </>
  );
}
