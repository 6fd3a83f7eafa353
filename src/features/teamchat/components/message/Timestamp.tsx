import type { TextStyle } from 'react-native';
import { Text } from '@/design/text/Text';
import { adaptable } from '@/design/theme/adaptable';
import { colors } from '@/design/theme/colors';
import { useTheme } from '@/design/theme/useTheme';

/** The time beside a name. */
export function Timestamp({ date }: { date: string }) {
  const color = adaptable(useTheme().key, colors.lunar.dark500, colors.lightmode.text.grey);
  return <Text preset="Text xxs" weight="medium" text={date} numberOfLines={1} color={color} style={$time} />;
}

const $time: TextStyle = { marginLeft: 6, flexShrink: 0 };
