/*
 * Draws a count or a short text in a small circle that zooms in. The value goes through
 * `toShownCount` first: 99 stays 99, 100 becomes "99+", and the text "150" is left alone because
 * only numbers are shortened.
 */
import { Platform, type StyleProp, type TextStyle, View, type ViewStyle } from 'react-native';
import { ZoomEntrance } from '../motion/ZoomEntrance';
import { Text } from '../text/Text';
import { text } from '../text/textStyles';
import { borders } from '../theme/borders';
import { colors } from '../theme/colors';
import { deepMemo } from '../theme/deepMemo';

type BadgeProps = {
  /** A text is shown as it is; " " shows a dot. Numbers above 99 are shown as "99+", and 0 shows nothing. */
  count?: number | string;
  style?: StyleProp<ViewStyle>;
};

/** Shortens numbers above 99 to "99+". A text stays as it is. */
export const toShownCount = (count: number | string) => (typeof count === 'number' && count > 99 ? '99+' : count);

export const Badge = deepMemo(function Badge({ count = 0, style }: BadgeProps) {
  // A missing count, 0 and an empty text all end here. " " is truthy, so it passes and leaves a
  // circle without visible text.
  if (!count) return null;
  return (
    <ZoomEntrance duration={100} exitDuration={10}>
      <View pointerEvents="none" testID="BADGE" style={[$circle, style]}>
        <Text text={toShownCount(count)} numberOfLines={1} adjustsFontSizeToFit style={[text.badge, $count]} />
      </View>
    </ZoomEntrance>
  );
});

/**
 * The caller's `style` comes after this one, so it can move, resize or recolour the circle.
 */
const $circle: ViewStyle = {
  width: 16,
  height: 16,
  borderRadius: borders.massive,
  alignSelf: 'flex-end',
  alignItems: 'center',
  justifyContent: 'center',
  overflow: 'hidden',
  backgroundColor: colors.common.error,
};
/**
 * The full width gives the text the bounds in which it is centred and shrunk to fit.
 * `textAlignVertical` has an effect only on Android.
 */
const $count: TextStyle = {
  width: '100%',
  textAlign: 'center',
  textAlignVertical: 'center',
  paddingHorizontal: Platform.OS === 'ios' ? 0.5 : 0,
  color: colors.text.primary,
};
