import { Menu, type MenuProps } from '../quickActions/Menu';
import { colors } from '../theme/colors';
import { typography } from '../theme/typography';

/** A menu row without a background, for pickers. Despite its name also for those that allow several choices. */
export function SingleSelectOption({ style, titleStyle, iconProps, ...rest }: MenuProps) {
  return (
    <Menu
      {...rest}
      iconProps={{ color: colors.darkmode.dark660, ...iconProps }}
      titleStyle={[{ fontWeight: typography.weights.medium }, titleStyle]}
      style={[{ backgroundColor: colors.common.transparent }, style]}
    />
  );
}
