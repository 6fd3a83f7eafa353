import { icons } from '../icons/icons';
import { adaptable } from '../theme/adaptable';
import { colors } from '../theme/colors';
import { deepMemo } from '../theme/deepMemo';
import { useTheme } from '../theme/useTheme';
import { Drawer, type DrawerProps } from './Drawer';

/** A folder in a picker. The parent component stores which folders are open. */
export const ExpandableFolder = deepMemo(function ExpandableFolder({
  textProps,
  iconProps,
  style,
  ...rest
}: DrawerProps) {
  const { key } = useTheme();
  return (
    <Drawer
      {...rest}
      variant="expandable-single"
      Icon={icons.folder}
      underlayColor={colors.common.transparent}
      textProps={{ weight: 'semiBold', ...textProps }}
      iconProps={{
        width: 24,
        height: 24,
        color: adaptable(key, colors.lunar.dark500, colors.greyscale.grey730),
        ...iconProps,
      }}
      style={[{ backgroundColor: colors.common.transparent, marginHorizontal: 0 }, style]}
    />
  );
});
