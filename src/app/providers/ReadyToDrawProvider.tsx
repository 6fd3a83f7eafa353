import { type PropsWithChildren, useEffect, useState } from 'react';
import { Appearance } from 'react-native';
import { loadFonts } from '@/design/text/loadFonts';
import { themeRestored, useThemeStore } from '@/design/theme/themeStore';

async function restoreLook() {
  await themeRestored;
  useThemeStore.getState().sync(Appearance.getColorScheme());
}

/** Both begin as soon as the app loads, side by side with everything else that has to be there. */
const ready = Promise.all([loadFonts(), restoreLook()]);

/** Holds the first picture back until it has its final letters and colours. */
export function ReadyToDrawProvider({ children }: PropsWithChildren) {
  const [isReady, setIsReady] = useState(false);

  useEffect(() => {
    void ready.then(() => setIsReady(true));
  }, []);

  return isReady && children;
}
