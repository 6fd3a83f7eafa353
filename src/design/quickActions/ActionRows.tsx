import { View, type ViewStyle } from 'react-native';
import { Divider } from '../stackSheet/Divider';
import { QuickAction } from './QuickAction';
import type { QuickActionEntry } from './types';
import { useActionPress } from './useActionPress';

/** The rows of a quick-action sheet. The list never changes while it shows, so a place serves as key. */
export function ActionRows({ entries }: { entries: QuickActionEntry[] }) {
  const press = useActionPress();
  return (
    <View style={$rows}>
      {entries.map((entry, index) => {
        const key = `${index}`;
        if (entry?.type === 'divider') return <Divider key={key} style={entry.style} />;
        return <QuickAction key={key} {...entry} onPress={() => press(entry)} />;
      })}
    </View>
  );
}

/** Brings the icons in line with the tiles, and the pressed background off the sheet's edge. */
const $rows: ViewStyle = { paddingHorizontal: 4 };
