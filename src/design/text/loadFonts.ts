import { Figtree_400Regular } from '@expo-google-fonts/figtree/400Regular';
import { Figtree_500Medium } from '@expo-google-fonts/figtree/500Medium';
import { Figtree_600SemiBold } from '@expo-google-fonts/figtree/600SemiBold';
import { Figtree_700Bold } from '@expo-google-fonts/figtree/700Bold';
import { loadAsync } from 'expo-font';
import { fonts } from '../theme/typography';

/** The start waits at most this long for the fonts, in milliseconds. After that the system's font is used. */
const PATIENCE = 3000;

const family = {
  fontFamily: fonts.primary,
  fontDefinitions: [
    { path: Figtree_400Regular, weight: 400 },
    { path: Figtree_500Medium, weight: 500 },
    { path: Figtree_600SemiBold, weight: 600 },
    { path: Figtree_700Bold, weight: 700 },
  ],
};

/** Resolves when texts can be drawn. Drawing earlier would make the layout jump when the fonts arrive. */
export async function loadFonts(): Promise<void> {
  const patience = new Promise<void>((resolve) => setTimeout(resolve, PATIENCE));
  const loading = loadAsync([family]).catch(() => {
    // Without the fonts, the app uses the system's.
  });
  await Promise.race([loading, patience]);
}
