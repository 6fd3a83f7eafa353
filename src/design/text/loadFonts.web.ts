import { Figtree_400Regular } from '@expo-google-fonts/figtree/400Regular';
import { Figtree_500Medium } from '@expo-google-fonts/figtree/500Medium';
import { Figtree_600SemiBold } from '@expo-google-fonts/figtree/600SemiBold';
import { Figtree_700Bold } from '@expo-google-fonts/figtree/700Bold';
import { fonts } from '../theme/typography';

/** The start waits at most this long for the fonts, in milliseconds. After that the browser's font is used. */
const PATIENCE = 3000;

const files = { 400: Figtree_400Regular, 500: Figtree_500Medium, 600: Figtree_600SemiBold, 700: Figtree_700Bold };

function loadFont([weight, file]: [weight: string, file: unknown]) {
  const font = new FontFace(fonts.primary, `url(${file})`, { weight });
  document.fonts.add(font);
  return font.load();
}

// Requested when this file loads, so that they arrive while the app starts.
const loading = globalThis.FontFace && Promise.allSettled(Object.entries(files).map(loadFont));

/** Resolves when texts can be drawn. Drawing earlier would make the layout jump when the fonts arrive. */
export async function loadFonts(): Promise<void> {
  await Promise.race([loading, new Promise<void>((resolve) => setTimeout(resolve, PATIENCE))]);
}
