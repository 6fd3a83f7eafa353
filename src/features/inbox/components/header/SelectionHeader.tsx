import { useAppDispatch, useAppSelector } from '@/core/store/store';
import { MultiSelectionHeader } from '@/design/headers/MultiSelectionHeader';
import { clearSelection, getSelectedConversationsCount } from '../../state/selection';

export function SelectionHeader() {
  const dispatch = useAppDispatch();
  const count = useAppSelector(getSelectedConversationsCount);
  return <MultiSelectionHeader count={count} onCancel={() => dispatch(clearSelection())} />;
}
