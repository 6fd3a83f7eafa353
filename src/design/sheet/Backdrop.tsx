import { BottomSheetBackdrop } from '@gorhom/bottom-sheet';
import { type ComponentProps, useState } from 'react';
import { getModalBackgroundColor } from './sheetColors';

type Props = ComponentProps<typeof BottomSheetBackdrop>;

/** Dims what lies behind a sheet. The colour carries the dimming, so neither it nor the opacity can be replaced. */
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
