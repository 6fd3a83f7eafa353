import { type ReactElement, type ReactNode, useState } from 'react';
import Animated from 'react-native-reanimated';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { fuzzySearch } from '@/core/helpers/fuzzySearch';
import { useKeyboardHeight } from '@/platform/keyboard';
import { prepareLayoutAnimation } from '@/platform/layoutAnimation';
import { EmptyState } from '../emptyState/EmptyState';
import { RecyclingList } from '../lists/RecyclingList';
import { renderSheetScroll } from '../lists/renderSheetScroll';
import { ThemedRefreshControl } from '../lists/ThemedRefreshControl';
import { useCloseOnce } from '../shared/useCloseOnce';
import { useScrollDivider } from '../shared/useScrollDivider';
import { Divider } from '../stackSheet/Divider';
import { StackSheet } from '../stackSheet/StackSheet';
import type { StackSheetHeaderProps } from '../stackSheet/StackSheetHeader';

type Props<Item> = {
  title?: string;
  /** Wins over the title and the cross that closes the picker. `null` when the picker is a page of a sheet with its own. */
  header?: StackSheetHeaderProps | null;
  /** Stands above the search. */
  intro?: ReactNode;
  searchTitle?: string;
  emptyTexts?: { title: () => string; description: () => string };
  /** In place of the texts. */
  EmptyView?: ReactElement;
  /** Absent until it has arrived: nothing shows, and searching waits for it. */
  items?: readonly Item[];
  /** Without them the owner searches, and gives the items that match. */
  searchKeys?: (keyof Item & string)[];
  onSearch?: (text: string) => void;
  onRefresh?: () => void;
  /** Stands above the list. */
  children?: ReactNode;
  getKey: (item: Item) => string;
  renderRow: (item: Item) => ReactElement;
  rowHeight: number;
  /** Redraws the rows when it changes. */
  extraData?: unknown;
  /** Floats over the end of the list. */
  saveButton?: ReactNode;
  /** Whether the save button can come: the list leaves room for it. */
  hasSave?: boolean;
};

/** A full-height picker: header, search, the matching rows, and what saves the choice. */
export function PickerFrame<Item>({
  title,
  header,
  intro,
  searchTitle,
  emptyTexts,
  EmptyView = <EmptyState.Stacksheet title={emptyTexts?.title()} description={emptyTexts?.description()} />,
  items,
  searchKeys,
  onSearch,
  onRefresh,
  children,
  getKey,
  renderRow,
  rowHeight,
  extraData,
  saveButton,
  hasSave = false,
}: Props<Item>) {
  const [search, setSearch] = useState('');
  const close = useCloseOnce();
  const { bottom } = useSafeAreaInsets();
  const keyboardHeight = useKeyboardHeight();
  const { handleScroll, handleScrollEnd, opacityStyle, dividerStyle } = useScrollDivider();

  const changeSearch = (text: string) => {
    if (!items) return;
    prepareLayoutAnimation();
    setSearch(text);
    onSearch?.(text);
  };
  const space = bottom + keyboardHeight + (hasSave ? 100 : 0);
  return (
    <StackSheet.Container>
      {header !== null && (
        <StackSheet.Header title={title} BackIcon={StackSheet.Exit} onBackPress={() => close()} {...header} />
      )}
      {intro}
      <StackSheet.SearchBar title={searchTitle} onChange={changeSearch} />
      {children}
      <Animated.View style={opacityStyle}>
        <Divider style={dividerStyle} />
      </Animated.View>
      {items && (
        <RecyclingList
          data={searchKeys ? fuzzySearch(items, search, searchKeys) : items}
          keyExtractor={getKey}
          renderItem={({ item }) => renderRow(item)}
          estimatedItemSize={rowHeight}
          extraData={extraData}
          onScroll={handleScroll}
          onMomentumScrollEnd={handleScrollEnd}
          keyboardShouldPersistTaps="handled"
          renderScrollComponent={renderSheetScroll}
          contentContainerStyle={{ paddingBottom: space }}
          ListEmptyComponent={EmptyView}
          refreshControl={onRefresh && <ThemedRefreshControl onRefresh={onRefresh} />}
        />
      )}
      {saveButton}
    </StackSheet.Container>
  );
}
