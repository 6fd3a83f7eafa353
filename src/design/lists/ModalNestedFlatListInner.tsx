import type { Ref } from 'react';
import { FlatList, type FlatListProps } from 'react-native';
import { renderSheetScroll } from './renderSheetScroll';

/** A simple list inside of a full-height sheet. */
export function ModalNestedFlatListInner<Item>(props: FlatListProps<Item> & { ref?: Ref<FlatList<Item>> }) {
  return <FlatList {...props} renderScrollComponent={renderSheetScroll} />;
}
