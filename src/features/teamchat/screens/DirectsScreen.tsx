/*
 * Feeds one recycled list with two kinds of items, day dividers and chats, which their `type`
 * field tells apart. A store selector supplies the items already in order, so a store change
 * reaches the rows without local state. The screen itself dispatches a load only through the
 * list's refresh callback, and a press on a chat navigates to it by its id.
 */
import { useWindowDimensions, View, type ViewStyle } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { navigate } from '@/core/navigation/navigationService';
import { TAB_BAR_HEIGHT } from '@/core/navigation/tabs';
import { store, useAppSelector } from '@/core/store/store';
import { EmptyState } from '@/design/emptyState/EmptyState';
import { getCommonBlurredHeaderHeight } from '@/design/headers/headerHeights';
import { RecyclingList } from '@/design/lists/RecyclingList';
import { Spinner } from '@/design/loading/Spinner';
import { TeamchatTimestamp } from '@/features/timeline/components/activity/TeamchatTimestamp';
import { useLocalization } from '@/i18n/useLocalization';
import { getInitials } from '@/model/names';
import type { V2Chat } from '@/model/teamChat';
import { DirectPreview } from '../components/DirectPreview';
import '../components/DirectsEmpty'; // Adds `EmptyState.Directs`.
import { ListScreen } from '../components/ListScreen';
import { getChatName } from '../logic/getChatName';
import { getDirects } from '../state/chatActions';
import { type DirectsDivider, getDirectsHelpers, getDirectsWithMessagesDividedByDate } from '../state/selectDirects';

const refresh = () => store.dispatch(getDirects());

/**
 * The direct chats, grouped by the day of their last message. The overview, which stays mounted below this screen, loads
 * them.
 */
export function DirectsScreen() {
  const { t } = useLocalization();
  const { top } = useSafeAreaInsets();
  const { height } = useWindowDimensions();
  const items = useAppSelector(getDirectsWithMessagesDividedByDate);
  const { isLoading } = useAppSelector(getDirectsHelpers);

  // The list content starts at the top of the window, so this height goes into its top padding and
  // its `topOffset`. The spinner subtracts it because that padding is added again: with a window
  // of 800 and a header of 100 its margin is 240 - 100 = 140, which puts it 240 from the top.
  const headerHeight = getCommonBlurredHeaderHeight(top);
  // An empty list has two meanings, and `isLoading` tells them apart: chats may still arrive, or
  // there are none to show.
  const empty = isLoading ? (
    <Spinner size="large" style={{ marginTop: height * 0.3 - headerHeight }} />
  ) : (
    <EmptyState.Directs />
  );
  return (
    <ListScreen title={t.teamchat.directs.title()}>
      <RecyclingList
        data={items}
        renderItem={renderItem}
        keyExtractor={getKey}
        getItemType={({ type }) => type}
        estimatedItemSize={80}
        contentContainerStyle={[$content, { paddingTop: headerHeight }]}
        ListEmptyComponent={empty}
        onRefresh={refresh}
        topOffset={headerHeight}
      />
    </ListScreen>
  );
}

/**
 * The divider is handled first, so that below the check the type is narrowed to `V2Chat`.
 */
function renderItem({ item }: { item: DirectsDivider | V2Chat }) {
  if (item.type === 'divider')
    return <TeamchatTimestamp variant="text-only" timestamp={item.timestamp} style={$divider} />;
  // `lastMessage` and `participant` are read with `?.`, so a chat without them still gets a row.
  const { id, participant, lastMessage, unreadMessageCount } = item;
  return (
    <View style={$row}>
      <DirectPreview
        title={getChatName(item)}
        description={lastMessage?.text}
        timestamp={lastMessage?.createdAt}
        count={unreadMessageCount}
        initials={getInitials(participant?.firstName, participant?.lastName)}
        avatar={participant?.profilePicture}
        onPress={() => navigate('TeamchatChat', { id, type: 'direct', isNestedChat: false })}
      />
    </View>
  );
}

/**
 * A chat is keyed by its id alone, so it keeps its key when a new message moves it below another
 * divider.
 */
const getKey = (item: DirectsDivider | V2Chat) => (item.type === 'divider' ? item.timestamp : item.id);

/**
 * The tab bar's height is part of the bottom padding, so that the last chat can be scrolled clear
 * of the bar.
 */
const $content: ViewStyle = { paddingBottom: 20 + TAB_BAR_HEIGHT };
const $divider: ViewStyle = { marginTop: 12, marginBottom: 10, paddingHorizontal: 16 };
const $row: ViewStyle = { paddingHorizontal: 16, paddingBottom: 12 };
