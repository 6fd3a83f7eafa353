import { View, type ViewStyle } from 'react-native';
import { Text } from '@/design/text/Text';
import { useColours } from '@/design/theme/useColours';

/** The title of a section. */
export function Category({ title }: { title: string }) {
  const color = useColours().faint;
  return (
    <View style={$row}>
      <Text role="heading" preset="Text xs" weight="semiBold" numberOfLines={1} color={color} text={title} />
    </View>
  );
}

const $row: ViewStyle = { height: 33, justifyContent: 'center' };
