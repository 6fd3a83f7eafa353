/*
 * Draws one row of an indented list: a group as an expandable folder, other types as a menu entry
 * with an icon. The row does not remember whether it is open; the parent passes that in and
 * handles the press for both kinds.
 */
import type { ViewStyle } from 'react-native';
import { icons } from '@/design/icons/icons';
import { ExpandableFolder } from '@/design/lists/ExpandableFolder';
import { Menu } from '@/design/quickActions/Menu';
import { adaptable } from '@/design/theme/adaptable';
import { colors } from '@/design/theme/colors';
import { useTheme } from '@/design/theme/useTheme';
import { TemplateTypes } from '@/model/template';
import type { TemplateRow } from '../logic/templateTree';

type Props = { row: TemplateRow; isOpen: boolean; onPress: () => void };

/** A template, or a folder that opens inside the list. */
export function TemplateListRow({ row: { title, type, level }, isOpen, onPress }: Props) {
  const { key } = useTheme();
  // Only the left margin grows with depth: level 0 gives 0 and level 2 gives 32, while the right
  // one stays 16.
  const $indent: ViewStyle = { marginLeft: level * STEP, marginRight: STEP };
  if (type === TemplateTypes.GROUP)
    return <ExpandableFolder title={title} expanded={isOpen} onPress={onPress} style={[$row, $indent]} />;
  const color = adaptable(key, colors.lunar.dark500, colors.greyscale.grey730);
  return (
    <Menu
      title={title}
      Icon={icons.layoutTemplate}
      iconProps={{ width: 22, height: 22, color }}
      titleStyle={$title}
      onPress={onPress}
      style={[$row, $plain, $indent]}
    />
  );
}

const STEP = 16;
/** High enough to be pressed with a thumb. */
const $row: ViewStyle = { height: 44, marginTop: 0, paddingHorizontal: 0 };
/**
 * Applies to templates only; folders keep the background of their own component.
 */
const $plain: ViewStyle = { backgroundColor: colors.common.transparent };
const $title = { fontWeight: '400' } as const;
