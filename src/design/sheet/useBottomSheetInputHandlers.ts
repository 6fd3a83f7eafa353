import { useBottomSheetInternal } from '@gorhom/bottom-sheet';
import { useEffect } from 'react';
import type { BlurEvent, FocusEvent } from 'react-native';

type Handlers = { onFocus?: (event: FocusEvent) => void; onBlur?: (event: BlurEvent) => void };

/** A sheet follows the keyboard only while a target is named. Which one it is makes no difference to it. */
const SOME_FIELD = 1;

/** For a text field inside a bottom sheet: the sheet makes room for the keyboard while the field has the focus. */
export function useBottomSheetInputHandlers({ onFocus, onBlur }: Handlers = {}) {
  const keyboard = useBottomSheetInternal(true)?.animatedKeyboardState;

  const follow = (target: number | undefined) => keyboard?.set((state) => ({ ...state, target }));

  useEffect(() => () => keyboard?.set((state) => ({ ...state, target: undefined })), [keyboard]);

  return {
    handleOnFocus: (event: FocusEvent) => {
      follow(SOME_FIELD);
      onFocus?.(event);
    },
    handleOnBlur: (event: BlurEvent) => {
      follow(undefined);
      onBlur?.(event);
    },
  };
}
