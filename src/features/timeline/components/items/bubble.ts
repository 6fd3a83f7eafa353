import type { ViewStyle } from 'react-native';
import { adaptable } from '@/design/theme/adaptable';
import { borders } from '@/design/theme/borders';
import { colors } from '@/design/theme/colors';
import type { ThemeKey } from '@/design/theme/themes';
import type { GroupPosition } from '../../logic/getGroupPosition';

type Side = 'start' | 'end';

/** Between a message and the edge of the list. */
export const SIDE_SPACE = 10;
export const BUBBLE_PADDING = 10;

export const getBubbleColor = (key: ThemeKey, side: Side) =>
  side === 'start'
    ? adaptable(key, colors.lunar.dark150, colors.greyscale.grey910)
    : adaptable(key, colors.primary.blue480, colors.primary.primary900);

export const getBubbleTextColor = (key: ThemeKey) => adaptable(key, colors.text.primary, colors.lightmode.text.black);

const { xlg, sm } = borders;

/** The corners between messages of one group are small, and so is the one that points at the sender. */
export function getBubbleCorners(side: Side, position: GroupPosition = 'single'): ViewStyle {
  const top = position === 'middle' || position === 'last' ? sm : xlg;
  return side === 'start'
    ? { borderRadius: xlg, borderTopLeftRadius: top, borderBottomLeftRadius: sm }
    : { borderRadius: xlg, borderTopRightRadius: top, borderBottomRightRadius: sm };
}

/** Messages of one group stand close together. */
export const getTopSpace = (position: GroupPosition = 'single') =>
  position === 'middle' || position === 'last' ? 2 : 10;

/** For what holds more than text: it is as wide as bubbles get. */
export const $wideBubble: ViewStyle = {
  maxWidth: '100%',
  paddingHorizontal: BUBBLE_PADDING,
  paddingVertical: 7,
  zIndex: 1,
};

/** The bubble's padding is for its text; what stands in a box of its own comes closer to the edge. */
export const $boxInBubble: ViewStyle = {
  marginTop: -1,
  marginBottom: 6,
  marginHorizontal: -4,
  borderRadius: borders.stack,
  overflow: 'hidden',
};
