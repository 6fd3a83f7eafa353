import type { ViewStyle } from 'react-native';
import { ListStandIn, type ListStandInProps } from '../emptyState/ListStandIn';
import { RecyclingList, type RecyclingListProps } from './RecyclingList';
import { renderSheetScroll } from './renderSheetScroll';
import { ThemedRefreshControl } from './ThemedRefreshControl';

type Props<Item> = Omit<RecyclingListProps<Item>, 'refreshControl' | 'renderScrollComponent'> &
  ListStandInProps & { onRefresh: () => void };

/** A list that fills a sheet, or `ListStandIn` while it has no rows. */
export function SheetList<Item>({
  isError,
  isLoading,
  skeleton,
  emptyTexts,
  Icon,
  emptyStyle,
  onRetry,
  onRefresh,
  ...list
}: Props<Item>) {
  if (list.data.length === 0)
    return <ListStandIn {...{ isError, isLoading, skeleton, emptyTexts, Icon, emptyStyle, onRetry }} />;
  return (
    <RecyclingList
      estimatedItemSize={70}
      contentContainerStyle={$list}
      {...list}
      renderScrollComponent={renderSheetScroll}
      refreshControl={<ThemedRefreshControl onRefresh={onRefresh} />}
    />
  );
}

const $list: ViewStyle = { paddingTop: 16, paddingBottom: 100 };
