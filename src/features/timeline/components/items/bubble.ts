import type { ViewStyle } from 'react-native';
import { adaptable } from '@/design/theme/adaptable';
import { borders } from '@/design/theme/borders';
import { colors } from '@/design/theme/colors';
import type { ThemeKey } from '@/design/theme/themes';
import type { GroupPosition } from '../../logic/getGroupPosition';
import { isRightToLeft } from '../../logic/isRightToLeft';

type Side = 'start' | 'end';

/** The space between a message and the edge of the list. */
export const SIDE_SPACE = 10;
export const BUBBLE_PADDING = 10;

export const getBubbleColor = (key: ThemeKey, side: Side) =>
  side === 'start'
    ? adaptable(key, colors.lunar.dark150, colors.greyscale.grey910)
    : adaptable(key, colors.primary.blue480, colors.primary.primary900);

export const getBubbleTextColor = (key: ThemeKey) => adaptable(key, colors.text.primary, colors.lightmode.text.black);

const { xlg, sm } = borders;

/** The corners of a bubble. Those between messages of one group are small, and so is the lower one beside the sender. */
export function getBubbleCorners(side: Side, position: GroupPosition = 'single'): ViewStyle {
  const top = position === 'middle' || position === 'last' ? sm : xlg;
  return side === 'start'
    ? { borderRadius: xlg, borderTopLeftRadius: top, borderBottomLeftRadius: sm }
    : { borderRadius: xlg, borderTopRightRadius: top, borderBottomRightRadius: sm };
}

/** The space above a message. It is small between messages of one group. */
export const getTopSpace = (position: GroupPosition = 'single') =>
  position === 'middle' || position === 'last' ? 2 : 10;

/** The place of the time in a bubble: the lower corner in which the text's last line ends. */
export const getStampPlace = (text: string): ViewStyle => ({
  position: 'absolute',
  bottom: 6,
  [isRightToLeft(text) ? 'left' : 'right']: BUBBLE_PADDING,
});

export const $bubble: ViewStyle = {
  minWidth: 64,
  maxWidth: '100%',
  paddingHorizontal: BUBBLE_PADDING,
  paddingVertical: 7,
  zIndex: 1,
};

/** For a framed part inside a bubble, such as a quote: the negative margins undo some of the bubble's padding. */
export const $boxInBubble: ViewStyle = {
  marginTop: -1,
  marginBottom: 6,
  marginHorizontal: -4,
  borderRadius: borders.stack,
  overflow: 'hidden',
};
