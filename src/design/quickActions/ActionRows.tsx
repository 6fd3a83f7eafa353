import { View, type ViewStyle } from 'react-native';
import { Divider } from '../stackSheet/Divider';
import { QuickAction } from './QuickAction';
import type { QuickActionEntry } from './types';
import { useActionPress } from './useActionPress';

type Props = { entries: QuickActionEntry[]; disabled?: boolean };

/** The rows of a quick-action sheet. They never change while it is open, so their index can be the key. */
export function ActionRows({ entries, disabled }: Props) {
  const press = useActionPress();
  return (
    <View style={[$rows, disabled && $disabled]}>
      {entries.map((entry, index) => {
        const key = `${index}`;
        if (entry.type === 'divider') return <Divider key={key} style={[$divider, entry.style]} />;
        return <QuickAction key={key} {...entry} disabled={disabled} onPress={() => press(entry)} />;
      })}
    </View>
  );
}

/** Aligns the icons with those of the tiles and keeps the pressed background away from the sheet's edge. */
const $rows: ViewStyle = { paddingHorizontal: 4 };
const $disabled: ViewStyle = { opacity: 0.5 };
/** From edge to edge, like the dividers of other sheets. */
const $divider: ViewStyle = { marginHorizontal: -4 };
