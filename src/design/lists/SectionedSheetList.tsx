import { useBottomSheetScrollableCreator } from '@gorhom/bottom-sheet';
import { SectionedList, type SectionedListProps } from './SectionedList';

/** `SectionedList` for use inside a bottom sheet: scrolling and dragging the sheet are one movement. */
export function SectionedSheetList<Section extends object, Row>(props: SectionedListProps<Section, Row>) {
  const renderScrollComponent = useBottomSheetScrollableCreator();
  return <SectionedList showsVerticalScrollIndicator {...props} renderScrollComponent={renderScrollComponent} />;
}
