import { View, type ViewStyle } from 'react-native';
import { Text } from '@/design/text/Text';
import { adaptable } from '@/design/theme/adaptable';
import { colors } from '@/design/theme/colors';
import { useTheme } from '@/design/theme/useTheme';

/** The head of a section. */
export function Category({ title }: { title: string }) {
  const color = adaptable(useTheme().key, colors.lunar.dark500, colors.lightmode.text.grey);
  return (
    <View style={$row}>
      <Text preset="Text xs" weight="semiBold" numberOfLines={1} color={color} text={title} />
    </View>
  );
}

const $row: ViewStyle = { height: 33, justifyContent: 'center' };
