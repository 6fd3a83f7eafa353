import { BottomSheetBackdrop } from '@gorhom/bottom-sheet';
import { type ComponentProps, useState } from 'react';
import { getModalBackgroundColor } from './sheetColors';

type Props = ComponentProps<typeof BottomSheetBackdrop>;

/**
 * Darkens what is behind a sheet. The colour itself is transparent, so callers can change neither colour nor opacity.
 */
export function Backdrop({ appearsOnIndex = 0, disappearsOnIndex = -1, ...rest }: Props) {
  const [style] = useState(() => ({ backgroundColor: getModalBackgroundColor() }));
  return (
    <BottomSheetBackdrop
      {...rest}
      appearsOnIndex={appearsOnIndex}
      disappearsOnIndex={disappearsOnIndex}
      opacity={1}
      style={style}
    />
  );
}
