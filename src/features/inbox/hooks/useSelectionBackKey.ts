import { useBackKey } from '@/core/helpers/useBackKey';
import { useBrowserBack } from '@/core/helpers/useBrowserBack';
import { store, useAppSelector } from '@/core/store/store';
import { clearSelection, isMultiSelection } from '../state/selection';

const clear = () => store.dispatch(clearSelection());

function endSelection() {
  const isSelecting = isMultiSelection(store.getState());
  if (isSelecting) clear();
  return isSelecting;
}

/** While conversations are selected the back key ends the selection instead of leaving the screen. */
export function useSelectionBackKey() {
  useBrowserBack(useAppSelector(isMultiSelection), clear);
  useBackKey(endSelection);
}
