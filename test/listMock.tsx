import { forwardRef, type ReactElement, type ReactNode, useImperativeHandle } from 'react';
import { ScrollView, View } from 'react-native';

type Props<Item> = {
  data: readonly Item[];
  renderItem: (info: { item: Item; index: number; extraData: unknown }) => ReactNode;
  extraData?: unknown;
  keyExtractor?: (item: Item, index: number) => string;
  ListHeaderComponent?: ReactElement | (() => ReactNode);
  ListFooterComponent?: ReactElement | (() => ReactNode);
  ListEmptyComponent?: ReactElement | (() => ReactNode);
};

const draw = (piece?: ReactElement | (() => ReactNode)) => (typeof piece === 'function' ? piece() : piece);
const nothing = () => {};

/** Renders all rows. The real list would render none, because jsdom has no layout. */
export const LegendList = forwardRef(function LegendList(props: Props<unknown>, ref) {
  useImperativeHandle(ref, () => ({
    scrollToIndex: nothing,
    scrollToOffset: nothing,
    scrollToEnd: nothing,
    getState: () => ({ scroll: 0 }),
  }));
  return (
    <ScrollView>
      {draw(props.ListHeaderComponent)}
      {props.data.length === 0 && draw(props.ListEmptyComponent)}
      {props.data.map((item, index) => (
        <View key={props.keyExtractor?.(item, index) ?? index}>
          {props.renderItem({ item, index, extraData: props.extraData })}
        </View>
      ))}
      {draw(props.ListFooterComponent)}
    </ScrollView>
  );
});
