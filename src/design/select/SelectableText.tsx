/*
 * Draws a `Text` with selection switched on; on iOS the `.ios` variant with the same props takes
 * its place.
 */
import type { ColorValue, StyleProp, TextStyle } from 'react-native';
import { Text } from '../text/Text';

export type SelectableTextProps = { text: string; style: StyleProp<TextStyle>; color: ColorValue };

/** Uses the system's text selection. */
export function SelectableText({ text, style }: SelectableTextProps) {
  return <Text text={text} style={style} selectable />;
}
