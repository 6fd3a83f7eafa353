import type { ViewStyle } from 'react-native';
import { View } from 'react-native';
import { Text } from '@/design/text/Text';
import { adaptable } from '@/design/theme/adaptable';
import { colors } from '@/design/theme/colors';
import { useTheme } from '@/design/theme/useTheme';

/** The title over a group of filters. */
export function Category({ title }: { title?: string }) {
  const color = adaptable(useTheme().key, colors.lunar.dark740, colors.lightmode.text.grey);
  return (
    <View style={$row}>
      <Text role="heading" preset="Text sm" weight="semiBold" numberOfLines={1} text={title} color={color} />
    </View>
  );
}

const $row: ViewStyle = { height: 32, justifyContent: 'center' };
