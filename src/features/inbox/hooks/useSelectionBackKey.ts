import { useEffect } from 'react';
import { useBrowserBack } from '@/core/helpers/useBrowserBack';
import { store, useAppSelector } from '@/core/store/store';
import { addBackKeyListener } from '@/platform/backKey';
import { clearSelection, isMultiSelection } from '../state/selection';

const clear = () => store.dispatch(clearSelection());

/** While conversations are selected the back key ends the selection instead of leaving the screen. */
export function useSelectionBackKey() {
  useBrowserBack(useAppSelector(isMultiSelection), clear);
  useEffect(
    () =>
      addBackKeyListener(() => {
        const isSelecting = isMultiSelection(store.getState());
        if (isSelecting) clear();
        return isSelecting;
      }),
    [],
  );
}
