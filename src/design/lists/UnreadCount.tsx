/*
 * Renders a pressable pill with a count in its text, animates it in and out, and passes the
 * remaining press props on to `Press`.
 */
import type { TextStyle, ViewStyle } from 'react-native';
import Animated, { FadeInDown, FadeOutDown } from 'react-native-reanimated';
import { useLocalization } from '@/i18n/useLocalization';
import { toShownCount } from '../badge/Badge';
import { Press } from '../buttons/Press';
import type { PressProps } from '../buttons/Press.types';
import { Text } from '../text/Text';
import { borders } from '../theme/borders';
import { colors } from '../theme/colors';

/** Shows the number of unread messages below the visible part of a chat. */
export function UnreadCount({ count = 1, style, ...rest }: PressProps & { count?: number }) {
  const { t } = useLocalization();
  // A count of zero takes the animated view out of the tree, while leaving out `count` shows 1.
  // The hook above has to run first, since React needs the same hooks in each render.
  if (count === 0) return null;
  return (
    <Animated.View entering={FadeInDown.duration(200)} exiting={FadeOutDown.duration(200)}>
      <Press feedback="shrink" activeScale={0.99} {...rest} style={[$pill, style]}>
        <Text
          preset="Text xs"
          weight="semiBold"
          numberOfLines={1}
          text={t.teamchat.chat.banners.unreadMessages(toShownCount(count))}
          color={colors.text.primary}
          style={$text}
        />
      </Press>
    </Animated.View>
  );
}

/**
 * The caller's `style` follows this one in the array, so its values win.
 */
const $pill: ViewStyle = {
  height: 32,
  justifyContent: 'center',
  paddingLeft: 10,
  paddingRight: 9,
  borderRadius: borders.xl,
  backgroundColor: colors.lunar.alert,
};
const $text: TextStyle = { textAlign: 'center' };
