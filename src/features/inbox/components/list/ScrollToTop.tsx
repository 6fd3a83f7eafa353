/*
 * Draws a chip with a text and an arrow on top of a vertical fade, both in the colours of the
 * current theme. It does no scrolling itself: a press only calls `onPress`, so the caller has to
 * move the list.
 */
import { LinearGradient } from 'expo-linear-gradient';
import { View, type ViewStyle } from 'react-native';
import { Press } from '@/design/buttons/Press';
import { Icon } from '@/design/icons/Icon';
import { Text } from '@/design/text/Text';
import { adaptable } from '@/design/theme/adaptable';
import { PDF_PREVIEW_GRADIENT, PDF_PREVIEW_GRADIENT_LIGHT, PREVIEW_GRADIENT_LOCATIONS } from '@/design/theme/gradients';
import { useColours } from '@/design/theme/useColours';
import { useTheme } from '@/design/theme/useTheme';
import { useLocalization } from '@/i18n/useLocalization';

export function ScrollToTop({ onPress }: { onPress: () => void }) {
  const { t } = useLocalization();
  const { key } = useTheme();
  const { card, ink: color, line } = useColours();
  const $look = {
    backgroundColor: card,
    borderColor: line,
  };
  // The container passes touches through its own area and the fade takes none, so only the chip
  // catches presses. Otherwise the fade would block what lies behind it.
  return (
    <View pointerEvents="box-none" style={$place}>
      <LinearGradient
        pointerEvents="none"
        colors={adaptable(key, PDF_PREVIEW_GRADIENT, PDF_PREVIEW_GRADIENT_LIGHT)}
        locations={PREVIEW_GRADIENT_LOCATIONS}
        start={BOTTOM}
        end={TOP}
        style={$fade}
      />
      <Press onPress={onPress} style={[$chip, $look]}>
        <Text
          preset="Text xxs"
          numberOfLines={1}
          adjustsFontSizeToFit
          text={t.inbox.scrollToTop.title()}
          color={color}
        />
        <Icon name="arrowUp" size={16} color={color} />
      </Press>
    </View>
  );
}

/**
 * The gradient runs from here to `TOP`, so the first colour of the list lies at the lower edge.
 */
const BOTTOM = { x: 0, y: 1 };
const TOP = { x: 0, y: 0 };

const $place: ViewStyle = { alignItems: 'center' };
/**
 * Out of the layout flow, so its 200 points of height do not push the chip down.
 */
const $fade: ViewStyle = { position: 'absolute', top: 0, left: 0, right: 0, height: 200 };
const $chip: ViewStyle = {
  marginTop: 10,
  flexDirection: 'row',
  alignItems: 'center',
  gap: 4,
  borderWidth: 1,
  borderRadius: 24,
  paddingVertical: 8,
  paddingHorizontal: 14,
};
