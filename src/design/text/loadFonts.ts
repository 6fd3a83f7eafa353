import { Figtree_400Regular } from '@expo-google-fonts/figtree/400Regular';
import { Figtree_500Medium } from '@expo-google-fonts/figtree/500Medium';
import { Figtree_600SemiBold } from '@expo-google-fonts/figtree/600SemiBold';
import { Figtree_700Bold } from '@expo-google-fonts/figtree/700Bold';
import { loadAsync } from 'expo-font';
import { fonts } from '../theme/typography';

/** Longer than this nobody waits for letters: the platform's own font steps in. */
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

/** Settles when texts can be drawn. Draw nothing before: the layout would jump when the letters change. */
export async function loadFonts(): Promise<void> {
  const patience = new Promise<void>((resolve) => setTimeout(resolve, PATIENCE));
  const loading = loadAsync([family]).catch(() => {
    // Without the files the app is less pretty, but works.
  });
  await Promise.race([loading, patience]);
}
