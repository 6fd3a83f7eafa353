import { firstIcons } from '../icons/firstIcons';
import type { IconComponent, IconProps } from '../icons/types';
import { adaptable } from '../theme/adaptable';
import { colors } from '../theme/colors';
import { useTheme } from '../theme/useTheme';

const slotIcon = (Glyph: IconComponent, testID: string) =>
  function SheetIcon({ color, width = 20, ...rest }: IconProps) {
    const own = adaptable(useTheme().key, colors.text.primary, colors.greyscale.grey60);
    return <Glyph {...rest} width={width} height={rest.height ?? width} color={color || own} testID={testID} />;
  };

export const Back = slotIcon(firstIcons.chevronLeft, 'STACK_SHEET_BACK');
export const Exit = slotIcon(firstIcons.x, 'STACK_SHEET_EXIT');
