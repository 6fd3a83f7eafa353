/*
 * Shows how many conversations are selected; cancelling clears the selection in the store, from
 * which the count is read.
 */
import { store, useAppSelector } from '@/core/store/store';
import { MultiSelectionHeader } from '@/design/headers/MultiSelectionHeader';
import { clearSelection, getSelectedConversationsCount } from '../../state/selection';

export function SelectionHeader() {
  const count = useAppSelector(getSelectedConversationsCount);
  return <MultiSelectionHeader count={count} onCancel={() => store.dispatch(clearSelection())} />;
}
