/*
 * Draws a grey-side bubble with a warning icon, a fixed text and the time, from nothing but a
 * timestamp. It does not use MessageRow, so it has no sender, reactions or long press and sets its
 * outer margins itself. MessageBubble shows the same text for a message that is known but blank.
 */
import { View, type ViewStyle } from 'react-native';
import { CorvalineDate } from '@/core/helpers/CorvalineDate';
import { icons } from '@/design/icons/icons';
import { Text } from '@/design/text/Text';
import { deepMemo } from '@/design/theme/deepMemo';
import { useColours } from '@/design/theme/useColours';
import { useTheme } from '@/design/theme/useTheme';
import { useLocalization } from '@/i18n/useLocalization';
import { BUBBLE_PADDING, getBubbleColor, getBubbleCorners, getTopSpace, SIDE_SPACE } from './bubble';
import { DeliveryStamp } from './DeliveryStamp';
import { useBubbleWidth } from './useBubbleWidth';

/** Shown instead of an entry of a type that this version of the app does not know. */
export const NotSupported = deepMemo(function NotSupported({ timestamp }: { timestamp: string }) {
  const { key } = useTheme();
  const { softInk: color } = useColours();
  const { t } = useLocalization();
  const maxWidth = useBubbleWidth();
  // No position is passed, so the corners are those of a message without a place in a group. The
  // stamp gets no status and therefore shows the time alone.
  return (
    <View style={[$bubble, getBubbleCorners('start'), { maxWidth, backgroundColor: getBubbleColor(key, 'start') }]}>
      <View style={$line}>
        <icons.triangleAlert size={18} color={color} />
        <Text
          preset="Body"
          weight="regular"
          text={t.conversation.timeline.notSupported.title()}
          color={color}
          style={$text}
        />
      </View>
      <DeliveryStamp timestamp={new CorvalineDate(timestamp).forMessage('MESSAGE')} color={color} />
    </View>
  );
});

/**
 * Built once when the module loads, so only values that do not depend on theme or screen belong
 * here; colour and maximum width are added on render. The children align to the end, which puts
 * the time at the right.
 */
const $bubble: ViewStyle = {
  alignSelf: 'flex-start',
  alignItems: 'flex-end',
  marginTop: getTopSpace(),
  marginLeft: SIDE_SPACE,
  paddingHorizontal: BUBBLE_PADDING,
  paddingVertical: 8,
  gap: 2,
};
const $line: ViewStyle = { flexDirection: 'row', gap: 8 };
/**
 * Makes a long text wrap beside the icon instead of running out of the bubble.
 */
const $text = { flexShrink: 1 };
