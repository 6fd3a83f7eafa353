/*
 * Renders one row of the label tree and chooses the component by the row's type. Both kinds share
 * the indentation and `onPress`; `isOpen` matters only for folders and `isTicked` only for labels.
 */
import type { TextStyle } from 'react-native';
import { ExpandableFolder } from '@/design/lists/ExpandableFolder';
import { Label } from '@/design/lists/Label';
import { colors } from '@/design/theme/colors';
import type { LabelTreeRow } from '../../logic/labelTree';

type Props = { row: LabelTreeRow; isOpen: boolean; isTicked: boolean; onPress: () => void };

const INDENT = 16;

/** A folder that opens, or a label that can be ticked. */
export function LabelTreeItem({ row: { type, name, color, level }, isOpen, isTicked, onPress }: Props) {
  // Each level moves the row 16 points to the right: level 0 starts at 0, level 2 at 32. The right
  // side stays at 16.
  const $place = { paddingLeft: level * INDENT, paddingRight: INDENT };
  if (type === 'FOLDER')
    return (
      <ExpandableFolder
        title={name}
        expanded={isOpen}
        onPress={onPress}
        chevronProps={{ color: colors.lunar.dark500 }}
        style={[$place, { height: 31, marginTop: 8 }]}
      />
    );
  return (
    <Label
      title={name}
      variant="select"
      iconProps={{ color }}
      iconStyle={$icon}
      titleStyle={$title}
      checkbox={{ checked: isTicked }}
      onPress={onPress}
      style={$place}
    />
  );
}

/** As wide as the icon, so that labels stand exactly below folders. */
const $icon: TextStyle = { width: 24 };
const $title: TextStyle = { marginRight: 10 };
