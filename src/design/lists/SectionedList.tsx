import type { LegendListRenderItemProps } from '@legendapp/list/react-native';
import type { ReactNode } from 'react';
import { View, type ViewStyle } from 'react-native';
import { flattenSections, isSectionHeader, type SectionHeader } from './flattenSections';
import { RecyclingList, type RecyclingListProps } from './RecyclingList';

type RenderInfo<Item> = LegendListRenderItemProps<Item>;
type Item<Section, Row> = SectionHeader<Section> | Row;

export type SectionedListProps<Section, Row> = Omit<
  RecyclingListProps<Item<Section, Row>>,
  'data' | 'renderItem' | 'getItemType' | 'estimatedItemSize'
> & {
  data?: readonly Section[];
  /** The field of a section that contains its rows. */
  childrenKey?: string;
  renderHeader?: (info: RenderInfo<SectionHeader<Section>>) => ReactNode;
  renderItem: (info: RenderInfo<Row>) => ReactNode;
  /** Called only for rows. Section headers have their own type. */
  getItemType?: (row: Row, index: number) => string;
  estimatedItemHeight?: number;
};

/** A list with sections, each with a header and its rows. It cannot be scrolled while there are no rows. */
export function SectionedList<Section extends object, Row>({
  data,
  childrenKey,
  renderHeader,
  renderItem,
  getItemType,
  estimatedItemHeight,
  scrollEnabled = true,
  ...rest
}: SectionedListProps<Section, Row>) {
  const { items, isEveryEmpty } = flattenSections<Section, Row>(data, childrenKey);
  return (
    <View style={$box}>
      <RecyclingList<Item<Section, Row>>
        {...rest}
        data={items}
        // The casts are needed because the check of `info.item` does not narrow the type of `info`.
        renderItem={(info) =>
          isSectionHeader<Section>(info.item)
            ? (renderHeader?.(info as unknown as RenderInfo<SectionHeader<Section>>) ?? null)
            : renderItem(info as unknown as RenderInfo<Row>)
        }
        getItemType={(item, index) => (isSectionHeader(item) ? 'header' : (getItemType?.(item as Row, index) ?? 'row'))}
        estimatedItemSize={estimatedItemHeight || 60}
        scrollEnabled={scrollEnabled && !isEveryEmpty}
      />
    </View>
  );
}

const $box: ViewStyle = { flex: 1, overflow: 'hidden' };
