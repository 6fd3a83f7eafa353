import { useBottomSheetScrollableCreator } from '@gorhom/bottom-sheet';
import { useCallback } from 'react';
import { type ScrollViewProps, StyleSheet } from 'react-native';

/** Renders the scroll view of a list in a `BottomSheet`, so that one gesture can scroll the list and move the sheet. */
export function useSheetScroll() {
  const create = useBottomSheetScrollableCreator<ScrollViewProps>();
  return useCallback(
    // The sheet's scroll view keeps only the first two styles of an array.
    ({ contentContainerStyle, ...props }: ScrollViewProps, ref?: never) =>
      create({ ...props, contentContainerStyle: StyleSheet.flatten(contentContainerStyle) }, ref),
    [create],
  );
}
