/*
 * Draws a heading in the hint colour, cut to one line.
 */
import type { ViewStyle } from 'react-native';
import { View } from 'react-native';
import { Text } from '@/design/text/Text';
import { useColours } from '@/design/theme/useColours';

/** The title over a group of filters. */
export function Category({ title }: { title?: string }) {
  const color = useColours().hint;
  return (
    <View style={$row}>
      <Text role="heading" preset="Text sm" weight="semiBold" numberOfLines={1} text={title} color={color} />
    </View>
  );
}

/**
 * The height is fixed, so the row takes up 32 even when no title is given.
 */
const $row: ViewStyle = { height: 32, justifyContent: 'center' };
