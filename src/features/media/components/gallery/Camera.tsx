/*
 * Draws a bordered, pressable square with a camera icon and a translated label. What happens on a
 * press is up to the caller. Border and icon take their colours from the key of the current theme,
 * and `SIZE` is exported for others that need the same measure.
 */
import type { StyleProp, ViewStyle } from 'react-native';
import { Press } from '@/design/buttons/Press';
import { icons } from '@/design/icons/icons';
import { adaptable } from '@/design/theme/adaptable';
import { borders } from '@/design/theme/borders';
import { colors } from '@/design/theme/colors';
import { useTheme } from '@/design/theme/useTheme';
import { useLocalization } from '@/i18n/useLocalization';

/** The width and height of a tile. */
export const SIZE = 88;

/** The first tile of `PhotoStrip`. It opens the camera. */
export function Camera({ onPress, style }: { onPress: () => void; style?: StyleProp<ViewStyle> }) {
  const { key } = useTheme();
  const { t } = useLocalization();
  const borderColor = adaptable(key, colors.lunar.dark420, colors.greyscale.grey910);
  return (
    <Press
      feedback="shrink"
      activeScale={0.99}
      label={t.bottomSheet.selectAttachmentsProvider.camera()}
      onPress={onPress}
      style={[$tile, { borderColor }, style]}
    >
      <icons.camera width={24} height={24} color={adaptable(key, colors.text.primary, colors.lightmode.text.grey)} />
    </Press>
  );
}

/**
 * The width is a minimum, so a parent or `style` can stretch the tile, while the height stays at
 * `SIZE` unless `style` overrides it.
 */
const $tile: ViewStyle = {
  minWidth: SIZE,
  height: SIZE,
  borderWidth: 1,
  borderRadius: borders.md,
  alignItems: 'center',
  justifyContent: 'center',
};
