/*
 * Draws a title on a coloured box, with an optional icon before it. Callers can override the look
 * of the box and of the text separately, as their styles come last.
 */
import type { ReactNode } from 'react';
import { type StyleProp, type TextStyle, View, type ViewStyle } from 'react-native';
import { Text } from '../text/Text';
import { text } from '../text/textStyles';
import { borders } from '../theme/borders';
import { colors } from '../theme/colors';
import { deepMemo } from '../theme/deepMemo';

export type ChipProps = {
  title?: string;
  /** Shown before the title. */
  Icon?: ReactNode;
  style?: StyleProp<ViewStyle>;
  textStyle?: StyleProp<TextStyle>;
};

/** A small label for roles, labels, inboxes and "+3". Touches pass through it. */
export const Chip = deepMemo(function Chip({ title = '', Icon, style, textStyle }: ChipProps) {
  return (
    <View pointerEvents="none" style={[$box, Icon ? $line : null, style]}>
      {Icon}
      <Text text={title} numberOfLines={1} ellipsizeMode="tail" style={[text.roleChip, $title, textStyle]} />
    </View>
  );
});

const $box: ViewStyle = { borderRadius: borders.sm, backgroundColor: colors.common.primary };
/**
 * Added only with an icon. A chip without one keeps the default column layout.
 */
const $line: ViewStyle = { flexDirection: 'row', alignItems: 'center', justifyContent: 'center' };
/**
 * The title carries the padding, so an icon sits directly at the box's edge unless `style` adds
 * some. Shrinking lets a long title end in an ellipsis beside the icon instead of running out of
 * the row.
 */
const $title: TextStyle = {
  paddingVertical: 3,
  paddingHorizontal: 5,
  textAlign: 'center',
  textAlignVertical: 'center',
  color: colors.text.primary,
  flexShrink: 1,
};
