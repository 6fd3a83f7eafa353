/*
 * Draws the overview of chats as one sectioned list, with a search bar and the category rows as
 * its head. Data comes in through the props, while the search bar writes straight to the store.
 * The functions for headers, items, types and keys stand outside the component, so they stay the
 * same from one render to the next. Placeholders appear both among the categories and among the
 * items, wherever `isLoading` marks an entry.
 */
import type { LegendListRef } from '@legendapp/list/react-native';
import { View, type ViewStyle } from 'react-native';
import { haptic } from '@/core/helpers/haptic';
import { openBottomSheet } from '@/core/navigation/navigationService';
import { Routes, TAB_BAR_HEIGHT } from '@/core/navigation/tabs';
import { store } from '@/core/store/store';
import { SectionedList } from '@/design/lists/SectionedList';
import { Divider } from '@/design/stackSheet/Divider';
import { MainTabListRefs } from '@/design/tabs/MainTabListRefs';
import { useColours } from '@/design/theme/useColours';
import { SearchInput } from '@/features/search/components/SearchInput';
import { setIsSearchActive, setSearchText } from '@/features/search/state/search';
import { getVerticalQuickActionsForArchiveChat } from '../../actions/getVerticalQuickActionsForArchiveChat';
import type { useChats } from '../../hooks/useChats';
import type { OverviewItem, OverviewSection } from '../../logic/getOverviewSections';
import { toOldGroupType } from '../../logic/permissions';
import { Loader } from './Loader';
import { Section } from './Section';
import { Teamchat } from './Teamchat';

/**
 * Taken from the hook, so that the props follow whatever it returns.
 */
type Chats = ReturnType<typeof useChats>;

/**
 * React passes null when the list unmounts, and that must not be registered. Being a constant, the
 * function is not detached and attached again on each render.
 */
const register = (list: LegendListRef | null) => {
  if (list) MainTabListRefs.add({ [Routes.Teamchat]: list });
};

/** The sections of chats. Above them are two rows that open the lists of all direct chats and of all threads. */
export const OverviewList = ({ overview, categories, refresh }: Pick<Chats, 'overview' | 'categories' | 'refresh'>) => (
  <SectionedList<OverviewSection, OverviewItem>
    ref={register}
    data={overview}
    childrenKey="data"
    ListHeaderComponent={<Head categories={categories} />}
    renderHeader={renderHeader}
    renderItem={renderItem}
    getItemType={getItemType}
    keyExtractor={getKey}
    estimatedItemHeight={40}
    keyboardShouldPersistTaps="handled"
    contentContainerStyle={$content}
    onRefresh={refresh}
  />
);

const startSearch = () => store.dispatch(setIsSearchActive('teamchat'));
/**
 * Takes only the text, so the search has to be started by `startSearch` for the letter to reach
 * the right one.
 */
const search = (text: string) => store.dispatch(setSearchText(text));

/** This search bar only starts the search, which has a bar of its own. A letter typed here is its first one. */
const Head = ({ categories }: Pick<Chats, 'categories'>) => (
  <View>
    <SearchInput value="" onChange={search} isSearchActive={false} setIsSearchActive={startSearch} />
    <View style={$categories}>
      {categories.map(({ id, type, isLoading, ...category }) =>
        isLoading ? <Loader key={id} /> : <Teamchat key={id} {...category} conversationId={id} groupType={type} />,
      )}
    </View>
  </View>
);

/**
 * The divider comes before the title, so the first section is also set apart from the categories
 * above it.
 */
function SectionHead({ title, isOpened, onPress }: OverviewSection) {
  const backgroundColor = useColours().surface;
  return (
    <View>
      <Divider style={[$divider, { backgroundColor }]} />
      <Section title={title} isOpened={isOpened} onPress={onPress} />
    </View>
  );
}

const renderHeader = ({ item }: { item: OverviewSection }) => <SectionHead {...item} />;

function openMenu(id: string) {
  haptic.medium();
  openBottomSheet('QuickActions', { vertical: getVerticalQuickActionsForArchiveChat(id) });
}

/**
 * Loading entries have to be sorted out first, as they lack the fields of a chat. Any type other
 * than `GROUP` is drawn as a direct chat, but the menu on a long press needs exactly `DIRECT`.
 */
function renderItem({ item }: { item: OverviewItem }) {
  if ('isLoading' in item) return <Loader />;
  const { id, name, participant, type, unreadMessageCount } = item;
  return (
    <Teamchat
      title={name}
      unreadCount={unreadMessageCount}
      conversationId={id}
      member={participant}
      variant={type === 'GROUP' ? 'group' : 'direct'}
      groupType={toOldGroupType(item)}
      onLongPress={type === 'DIRECT' ? () => openMenu(id) : undefined}
    />
  );
}

/**
 * Tells the list which rows are alike, so it has to distinguish the same three cases as
 * `renderItem`.
 */
function getItemType(item: OverviewItem) {
  if ('isLoading' in item) return 'loader';
  return item.type === 'GROUP' ? 'group' : 'direct';
}

/**
 * Entries without an id are known by their title, which therefore has to be unique in the list.
 */
const getKey = (item: OverviewSection | OverviewItem) => ('id' in item ? item.id : item.title);

/**
 * Leaves room below the last row, so that it can be scrolled clear of the tab bar.
 */
const $content: ViewStyle = { paddingBottom: 46 + TAB_BAR_HEIGHT };
const $categories: ViewStyle = { paddingTop: 12 };
const $divider: ViewStyle = { marginVertical: 8 };
