import { Figtree_400Regular } from '@expo-google-fonts/figtree/400Regular';
import { Figtree_500Medium } from '@expo-google-fonts/figtree/500Medium';
import { Figtree_600SemiBold } from '@expo-google-fonts/figtree/600SemiBold';
import { Figtree_700Bold } from '@expo-google-fonts/figtree/700Bold';
import { fonts } from '../theme/typography';

/** Longer than this nobody waits for letters: the browser's own font steps in. */
const PATIENCE = 3000;

const files = { 400: Figtree_400Regular, 500: Figtree_500Medium, 600: Figtree_600SemiBold, 700: Figtree_700Bold };

function loadFont([weight, file]: [weight: string, file: unknown]) {
  const font = new FontFace(fonts.primary, `url(${file})`, { weight });
  document.fonts.add(font);
  return font.load();
}

// Asked for at once: they arrive while the app starts.
const loading = globalThis.FontFace && Promise.allSettled(Object.entries(files).map(loadFont));

/** Settles when texts can be drawn. Draw nothing before: the layout would jump when the letters change. */
export async function loadFonts(): Promise<void> {
  await Promise.race([loading, new Promise<void>((resolve) => setTimeout(resolve, PATIENCE))]);
}
