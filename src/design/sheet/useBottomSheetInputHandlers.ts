import { useBottomSheetInternal } from '@gorhom/bottom-sheet';
import { useEffect } from 'react';

/** The sheet moves with the keyboard only if a focused field is set. It does not matter which one. */
const SOME_FIELD = 1;

/** For text fields in a bottom sheet. The sheet moves above the keyboard while the field has the focus. */
export function useBottomSheetInputHandlers() {
  const keyboard = useBottomSheetInternal(true)?.animatedKeyboardState;

  const follow = (target: number | undefined) => keyboard?.set((state) => ({ ...state, target }));

  useEffect(() => () => keyboard?.set((state) => ({ ...state, target: undefined })), [keyboard]);

  return {
    handleOnFocus: () => follow(SOME_FIELD),
    handleOnBlur: () => follow(undefined),
  };
}
