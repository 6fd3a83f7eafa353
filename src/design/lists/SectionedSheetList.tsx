import { useBottomSheetScrollableCreator } from '@gorhom/bottom-sheet';
import { SectionedList, type SectionedListProps } from './SectionedList';

/** `SectionedList` inside a bottom sheet, where one gesture can scroll the list and move the sheet. */
export function SectionedSheetList<Section extends object, Row>(props: SectionedListProps<Section, Row>) {
  const renderScrollComponent = useBottomSheetScrollableCreator();
  return <SectionedList showsVerticalScrollIndicator {...props} renderScrollComponent={renderScrollComponent} />;
}
