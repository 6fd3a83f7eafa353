import { icons } from '../icons/icons';
import { Menu, type MenuProps } from '../quickActions/Menu';
import { colors } from '../theme/colors';
import { typography } from '../theme/typography';

/** A row for a label. Pass the label's colour in `iconProps`. */
export function Label({ Icon = icons.tag, iconProps, titleStyle, style, ...rest }: MenuProps) {
  return (
    <Menu
      {...rest}
      Icon={Icon}
      iconProps={{ width: 24, height: 24, color: colors.darkmode.dark660, ...iconProps }}
      titleStyle={[{ fontWeight: typography.weights.medium }, titleStyle]}
      style={[{ backgroundColor: colors.common.transparent, paddingHorizontal: 16, height: 38, marginTop: 4 }, style]}
    />
  );
}
