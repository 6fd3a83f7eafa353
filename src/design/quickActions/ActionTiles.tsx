import { View, type ViewStyle } from 'react-native';
import { Box } from './Box';
import type { QuickActionItem } from './types';
import { useActionPress } from './useActionPress';

/** The tiles at the top of a quick-action sheet. Without tiles, only their margin is left above the rows. */
export function ActionTiles({ items }: { items: QuickActionItem[] }) {
  const press = useActionPress();
  return (
    <View style={$tiles}>
      {items.map((item, index) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: the tiles never change while the sheet is open
        <View key={index} style={$cell}>
          <Box title={item.title} Icon={item.Icon} onPress={() => press(item)} />
        </View>
      ))}
    </View>
  );
}

const $tiles: ViewStyle = {
  flexDirection: 'row',
  justifyContent: 'center',
  gap: 10,
  marginTop: 16,
  paddingHorizontal: 16,
};
const $cell: ViewStyle = { flex: 1 };
