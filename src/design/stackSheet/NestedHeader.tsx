import { useLeaveRoute } from '../shared/useLeaveRoute';
import { StackSheetHeader } from './StackSheetHeader';
import { Back, Exit } from './sheetIcons';

/**
 * The header of a sheet that was opened from another sheet. The arrow returns to the first one; the cross closes both.
 */
export function NestedHeader({ title }: { title: string }) {
  const close = useLeaveRoute();
  const closeBoth = useLeaveRoute(2);
  return <StackSheetHeader title={title} BackIcon={Back} onBackPress={close} ExitIcon={Exit} onExitPress={closeBoth} />;
}
