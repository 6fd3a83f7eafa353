import { useWindowDimensions, type ViewStyle } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { openBottomSheet } from '@/core/navigation/navigationService';
import { TAB_BAR_HEIGHT } from '@/core/navigation/tabs';
import { useAppSelector } from '@/core/store/store';
import { ListStandIn } from '@/design/emptyState/ListStandIn';
import { getCommonBlurredHeaderHeight } from '@/design/headers/headerHeights';
import { icons } from '@/design/icons/icons';
import { RecyclingList } from '@/design/lists/RecyclingList';
import { useViewableItems } from '@/design/lists/useViewableItems';
import { Spinner } from '@/design/loading/Spinner';
import { Divider } from '@/design/stackSheet/Divider';
import { useColours } from '@/design/theme/useColours';
import { OlderPages } from '@/features/timeline/components/list/OlderPages';
import { useLocalization } from '@/i18n/useLocalization';
import type { TeamchatThread } from '@/model/teamChat';
import { getVerticalQuickActionsForReadThreadMessages } from '../actions/getVerticalQuickActionsForReadThreadMessages';
import { ListScreen } from '../components/ListScreen';
import { Thread } from '../components/threads/Thread';
import { useThreads } from '../hooks/useThreads';
import { getThreadsMessagesWithUnreadMap } from '../state/selectThreads';

/** The threads in which the user takes part, latest activity first. */
export function ThreadsScreen() {
  const { t } = useLocalization();
  const { ink } = useColours();
  const { top } = useSafeAreaInsets();
  const { height } = useWindowDimensions();
  const { messages, unread } = useAppSelector(getThreadsMessagesWithUnreadMap);
  const threads = useThreads();
  const { visible, onViewableItemsChanged } = useViewableItems();

  const openMenu = () => openBottomSheet('QuickActions', { vertical: getVerticalQuickActionsForReadThreadMessages() });
  // The list begins beneath the header, so this height goes into topOffset and the top padding,
  // and has to be taken off the margin below.
  const headerHeight = getCommonBlurredHeaderHeight(top);
  // Places the spinner and the empty text about a quarter down the window. With a height of 800
  // and a header of 100 the margin is 200 - 100 = 100, since the padding already covers the
  // header.
  const $low = { marginTop: height * 0.25 - headerHeight };
  return (
    <ListScreen
      title={t.teamchat.threads.title()}
      ExitIcon={<icons.ellipsis size={22} color={ink} />}
      onExitPress={openMenu}
    >
      <RecyclingList
        data={messages}
        keyExtractor={getKey}
        renderItem={renderThread}
        extraData={{ unread, visible }}
        estimatedItemSize={200}
        ItemSeparatorComponent={Line}
        onViewableItemsChanged={onViewableItemsChanged}
        onEndReached={threads.next}
        ListEmptyComponent={
          <ListStandIn
            isError={threads.isError}
            isLoading={!threads.isLoaded}
            skeleton={<Spinner size="large" style={$low} />}
            emptyTexts={t.teamchat.threads.empty}
            style={$low}
            onRetry={threads.retry}
          />
        }
        ListFooterComponent={
          messages.length > 0 && !threads.isLastPage ? (
            <OlderPages isError={threads.isNextPageError} onRetry={threads.next} />
          ) : null
        }
        onRefresh={threads.refresh}
        topOffset={headerHeight}
        contentContainerStyle={{ paddingTop: headerHeight + 16, paddingBottom: TAB_BAR_HEIGHT + 30 }}
      />
    </ListScreen>
  );
}

type Context = { unread: Record<string, string>; visible: readonly string[] };

/**
 * The id of the parent message stands for the whole thread: it is the list key, the key into
 * `unread` and the entry sought in `visible`. All three must use the same id.
 */
const getKey = ({ parentMessage }: TeamchatThread) => parentMessage.id;

/**
 * Takes what changes from extraData, so the function itself stays the same between renders. A
 * thread without an entry in `unread` gets undefined as its unreadId.
 */
function renderThread({ item, extraData }: { item: TeamchatThread; extraData: Context }) {
  const id = getKey(item);
  return <Thread thread={item} unreadId={extraData.unread[id]} isVisible={extraData.visible.includes(id)} />;
}

/**
 * A component rather than an element, because it reads the theme colour with a hook.
 */
function Line() {
  const backgroundColor = useColours().surface;
  return <Divider style={[$line, { backgroundColor }]} />;
}

/**
 * With its margins the line puts 24 + 1 + 24 = 49 points between two threads.
 */
const $line: ViewStyle = { height: 1, marginVertical: 24 };
