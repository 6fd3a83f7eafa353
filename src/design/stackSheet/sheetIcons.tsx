/*
 * Wraps two icons for sheet headers. A size in the props replaces the default of 20, but testID
 * cannot be replaced.
 */
import { firstIcons } from '../icons/firstIcons';
import type { IconComponent, IconProps } from '../icons/types';

const slotIcon = (Glyph: IconComponent, testID: string) =>
  function SheetIcon(props: IconProps) {
    return <Glyph size={20} {...props} testID={testID} />;
  };

export const Back = slotIcon(firstIcons.chevronLeft, 'STACK_SHEET_BACK');
/**
 * StackSheetHeader compares its BackIcon with this very component to choose the label, so it must
 * be created only once.
 */
export const Exit = slotIcon(firstIcons.x, 'STACK_SHEET_EXIT');
