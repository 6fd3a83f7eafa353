import type { LegendListRef } from '@legendapp/list/react-native';
import { type ReactElement, type ReactNode, useRef, useState } from 'react';
import Animated from 'react-native-reanimated';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { fuzzySearch } from '@/core/helpers/fuzzySearch';
import { useKeyboardHeight } from '@/platform/keyboard';
import { prepareLayoutAnimation } from '@/platform/layoutAnimation';
import { EmptyState } from '../emptyState/EmptyState';
import { RecyclingList, type RecyclingListProps } from '../lists/RecyclingList';
import { renderSheetScroll } from '../lists/renderSheetScroll';
import { useLeaveRoute } from '../shared/useLeaveRoute';
import { useScrollDivider } from '../shared/useScrollDivider';
import { Divider } from '../stackSheet/Divider';
import { StackSheet } from '../stackSheet/StackSheet';
import type { StackSheetHeaderProps } from '../stackSheet/StackSheetHeader';

type Props<Item> = {
  title?: string;
  /**
   * Replaces the default header with the title and a cross that closes the picker. `null` if the picker is part of a
   * sheet that has its own header.
   */
  header?: StackSheetHeaderProps | null;
  /** Shown above the search field. */
  intro?: ReactNode;
  searchTitle?: string;
  emptyTexts?: { title: () => string; description: () => string };
  /** Shown instead of the default texts if there are no rows. */
  EmptyView?: ReactElement;
  /** Shown below the rows. */
  footer?: ReactElement;
  /** Undefined while loading. Then no list is shown. */
  items?: readonly Item[];
  /**
   * The fields of an item in which the picker searches. Without them, the parent component has to search and pass the
   * matching items.
   */
  searchKeys?: (keyof Item & string)[];
  onSearch?: (text: string) => void;
  onRefresh?: RecyclingListProps<Item>['onRefresh'];
  /** Shown above the list. */
  children?: ReactNode;
  getKey: (item: Item, index: number) => string;
  renderRow: (item: Item) => ReactElement;
  rowHeight: number;
  /** The rows render again when it changes. */
  extraData?: unknown;
  /** Shown over the lower end of the list. */
  saveButton?: ReactNode;
  /** Whether the list has to leave space for the save button. */
  hasSave?: boolean;
};

/** The frame of full-height pickers: header, search, the matching rows and a save button. */
export function PickerFrame<Item>({
  title,
  header,
  intro,
  searchTitle,
  emptyTexts,
  EmptyView,
  footer,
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
  const list = useRef<LegendListRef>(null);
  const leave = useLeaveRoute();
  const { bottom } = useSafeAreaInsets();
  const keyboardHeight = useKeyboardHeight();
  const { handleScroll, handleScrollEnd, opacityStyle, dividerStyle } = useScrollDivider();

  const changeSearch = (text: string) => {
    prepareLayoutAnimation();
    // The best matches come first. A list that was scrolled down would show the last ones.
    void list.current?.scrollToOffset({ offset: 0, animated: false });
    setSearch(text);
    onSearch?.(text);
  };
  const space = bottom + keyboardHeight + (hasSave ? 100 : 0);
  return (
    <StackSheet.Container>
      {header !== null && (
        <StackSheet.Header title={title} BackIcon={StackSheet.Exit} onBackPress={leave} {...header} />
      )}
      {intro}
      <StackSheet.SearchBar title={searchTitle} onChange={changeSearch} />
      {children}
      <Animated.View style={opacityStyle}>
        <Divider style={dividerStyle} />
      </Animated.View>
      {items && (
        <RecyclingList
          ref={list}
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
          ListEmptyComponent={
            EmptyView ?? <EmptyState.Stacksheet title={emptyTexts?.title()} description={emptyTexts?.description()} />
          }
          ListFooterComponent={footer}
          onRefresh={onRefresh}
        />
      )}
      {saveButton}
    </StackSheet.Container>
  );
}
