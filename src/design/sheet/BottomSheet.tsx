import { BottomSheetFrame } from './BottomSheetFrame';
import { BottomSheetContainer, BottomSheetHeader } from './BottomSheetParts';

/**
 * `<BottomSheet>` is the frame of a sheet. `BottomSheet.Container` and `BottomSheet.Header` are parts of its content.
 */
export const BottomSheet = Object.assign(BottomSheetFrame, {
  Container: BottomSheetContainer,
  Header: BottomSheetHeader,
});
