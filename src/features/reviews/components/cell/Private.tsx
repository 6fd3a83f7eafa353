/*
 * Draws a badge with a crossed-out eye and a translated label, coloured by the theme. It takes no
 * props, so the caller decides whether a review gets one.
 */
import { type TextStyle, View, type ViewStyle } from 'react-native';
import { Icon } from '@/design/icons/Icon';
import { Text } from '@/design/text/Text';
import { text } from '@/design/text/textStyles';
import { adaptable } from '@/design/theme/adaptable';
import { borders } from '@/design/theme/borders';
import { colors } from '@/design/theme/colors';
import { useColours } from '@/design/theme/useColours';
import { useTheme } from '@/design/theme/useTheme';
import { useLocalization } from '@/i18n/useLocalization';

/** Marks a review that only the workspace can see. */
export function Private() {
  const { key } = useTheme();
  const { softInk: color } = useColours();
  const { t } = useLocalization();
  // `adaptable` picks one of the two colours by the key of the current theme.
  const backgroundColor = adaptable(key, colors.lunar.dark150, colors.greyscale.grey950);
  return (
    <View style={[$badge, { backgroundColor }]}>
      <Icon name="eyeOff" size={16} color={color} />
      <Text
        text={t.reviews.private()}
        numberOfLines={1}
        adjustsFontSizeToFit
        color={color}
        style={[text.label, $fit]}
      />
    </View>
  );
}

/**
 * The badge hugs its content and stops at the width of its parent, however long the translation
 * is.
 */
const $badge: ViewStyle = {
  flexDirection: 'row',
  alignItems: 'center',
  alignSelf: 'flex-start',
  maxWidth: '100%',
  gap: 6,
  marginTop: 8,
  paddingVertical: 4,
  paddingHorizontal: 8,
  borderRadius: borders.base,
};
/**
 * Shrinking limits the width of the text, which is what makes `adjustsFontSizeToFit` reduce the
 * font.
 */
const $fit: TextStyle = { flexShrink: 1 };
