import type { ViewStyle } from 'react-native';
import { ListStandIn, type ListStandInProps } from '../emptyState/ListStandIn';
import { RecyclingList, type RecyclingListProps } from './RecyclingList';
import { renderSheetScroll } from './renderSheetScroll';

type Props<Item> = Omit<RecyclingListProps<Item>, 'renderScrollComponent'> &
  Omit<ListStandInProps, 'style'> & { standInStyle?: ListStandInProps['style'] };

/** A list that fills a sheet, or `ListStandIn` while it has no rows. */
export function SheetList<Item>({
  isError,
  isLoading,
  skeleton,
  emptyTexts,
  Icon,
  standInStyle: style,
  onRetry,
  ...list
}: Props<Item>) {
  if (list.data.length === 0)
    return <ListStandIn {...{ isError, isLoading, skeleton, emptyTexts, Icon, style, onRetry }} />;
  return (
    <RecyclingList
      estimatedItemSize={70}
      contentContainerStyle={$list}
      {...list}
      renderScrollComponent={renderSheetScroll}
    />
  );
}

const $list: ViewStyle = { paddingTop: 16, paddingBottom: 100 };
