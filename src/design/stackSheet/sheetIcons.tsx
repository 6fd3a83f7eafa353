import { firstIcons } from '../icons/firstIcons';
import type { IconComponent, IconProps } from '../icons/types';
import { useColours } from '../theme/useColours';

const slotIcon = (Glyph: IconComponent, testID: string) =>
  function SheetIcon({ color, width = 20, ...rest }: IconProps) {
    const own = useColours().ink;
    return <Glyph {...rest} width={width} height={rest.height ?? width} color={color || own} testID={testID} />;
  };

export const Back = slotIcon(firstIcons.chevronLeft, 'STACK_SHEET_BACK');
export const Exit = slotIcon(firstIcons.x, 'STACK_SHEET_EXIT');
