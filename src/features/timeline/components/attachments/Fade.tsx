import { LinearGradient } from 'expo-linear-gradient';
import { StyleSheet } from 'react-native';
import { adaptable } from '@/design/theme/adaptable';
import { PDF_PREVIEW_GRADIENT, PDF_PREVIEW_GRADIENT_LIGHT, PREVIEW_GRADIENT_LOCATIONS } from '@/design/theme/gradients';
import { useTheme } from '@/design/theme/useTheme';

/**
 * A gradient over the lower edge of a preview, so that the time on it is readable. `isPage`: it is that of a document,
 * for which the gradient is light in the light theme.
 */
export function Fade({ isPage = false }: { isPage?: boolean }) {
  const { key } = useTheme();
  const tints = isPage ? adaptable(key, PDF_PREVIEW_GRADIENT, PDF_PREVIEW_GRADIENT_LIGHT) : PDF_PREVIEW_GRADIENT;
  return <LinearGradient colors={tints} locations={PREVIEW_GRADIENT_LOCATIONS} style={$cover} />;
}

const $cover = { ...StyleSheet.absoluteFill, pointerEvents: 'none' } as const;
