import type { StyleProp, TextStyle } from 'react-native';
import { Text } from '@/design/text/Text';
import { adaptable } from '@/design/theme/adaptable';
import { colors } from '@/design/theme/colors';
import { useTheme } from '@/design/theme/useTheme';

type Props = { title?: string; style?: StyleProp<TextStyle> };

export function Message({ title = '', style }: Props) {
  const color = adaptable(useTheme().key, colors.lunar.dark740, colors.lightmode.text.grey);
  return (
    <Text
      preset="Body mb"
      weight="regular"
      numberOfLines={1}
      ellipsizeMode="tail"
      text={title}
      color={color}
      style={style}
    />
  );
}
