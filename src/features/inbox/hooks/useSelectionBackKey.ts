import { useEffect } from 'react';
import { store } from '@/core/store/store';
import { addBackKeyListener } from '@/platform/backKey';
import { clearSelection, isMultiSelection } from '../state/selection';

/** The back key first ends a selection. */
export function useSelectionBackKey() {
  useEffect(
    () =>
      addBackKeyListener(() => {
        const isSelecting = isMultiSelection(store.getState());
        if (isSelecting) store.dispatch(clearSelection());
        return isSelecting;
      }),
    [],
  );
}
