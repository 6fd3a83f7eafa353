import { Text } from '@/design/text/Text';
import { adaptable } from '@/design/theme/adaptable';
import { colors } from '@/design/theme/colors';
import { useTheme } from '@/design/theme/useTheme';

export function Timestamp({ title = '' }: { title?: string }) {
  const color = adaptable(useTheme().key, colors.lunar.dark500, colors.lightmode.text.lightGrey);
  return <Text preset="Text xxs" weight="medium" numberOfLines={1} text={title} color={color} style={$whole} />;
}

/** A long name gives way to it. */
const $whole = { flexShrink: 0 };
