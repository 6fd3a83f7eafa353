import { SectionedList, type SectionedListProps } from './SectionedList';
import { useSheetScroll } from './useSheetScroll';

/** `SectionedList` inside a bottom sheet. */
export function SectionedSheetList<Section extends object, Row>(props: SectionedListProps<Section, Row>) {
  const renderScrollComponent = useSheetScroll();
  return <SectionedList showsVerticalScrollIndicator {...props} renderScrollComponent={renderScrollComponent} />;
}
