import { BottomSheetBackdrop } from '@gorhom/bottom-sheet';
import { type ComponentProps, useState } from 'react';
import { getModalBackgroundColor } from './sheetColors';

type Props = ComponentProps<typeof BottomSheetBackdrop>;

/** Darkens what is behind a sheet. Its colour is translucent itself, hence the full opacity. */
export function Backdrop(props: Props) {
  const [style] = useState(() => ({ backgroundColor: getModalBackgroundColor() }));
  return (
    <BottomSheetBackdrop
      {...props}
      // From the first height on, not only from the second.
      appearsOnIndex={0}
      disappearsOnIndex={-1}
      opacity={1}
      style={style}
    />
  );
}
