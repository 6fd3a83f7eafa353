/*
 * Shows a thread as a list that starts with its first message and ends with the newest reply.
 * `useThread` loads the pages, while the selectors supply the rows, including replies still being
 * sent, and the number of those already on the platform. That number decides whether older pages
 * remain. The thread is marked as read only once its content is current.
 */
import { View, type ViewStyle } from 'react-native';
import { useAppSelector } from '@/core/store/store';
import { ChatList } from '@/design/lists/ChatList';
import { renderSheetScroll } from '@/design/lists/renderSheetScroll';
import { useViewableItems } from '@/design/lists/useViewableItems';
import { OlderPages } from '@/features/timeline/components/list/OlderPages';
import { useListRegistration } from '@/features/timeline/hooks/useListRegistration';
import type { TeamchatTimelineItem } from '@/model/teamChat';
import { useReadStatusUpdate } from '../../hooks/useReadStatusUpdate';
import { useThread } from '../../hooks/useThread';
import type { TeamchatItemRow } from '../../logic/headless';
import { ListRefs } from '../../state/ListRefs';
import { getThreadMessagesWithHeadlessMessages, getThreadSize } from '../../state/selectThread';
import { renderTeamchatMessage } from '../chat/renderTeamchatMessage';
import { ThreadParent } from './ThreadParent';

/**
 * `parent` can be undefined; the replies then show without the first message, and the total is
 * unknown.
 */
type Props = { chatId: string; threadId: string; parent?: TeamchatTimelineItem };

/** The content of a thread: its first message and the replies. */
export function ThreadTimeline({ chatId, threadId, parent }: Props) {
  const replies = useAppSelector((state) => getThreadMessagesWithHeadlessMessages(state, threadId));
  // Without the replies being sent, which the platform does not count yet.
  const size = useAppSelector((state) => getThreadSize(state, threadId));
  const { isLoaded, isError, isNextPageError, isLastPage, isCurrent, refresh, retry, next } = useThread(threadId);
  const { visible, onViewableItemsChanged } = useViewableItems();
  const { register, onReady } = useListRegistration(ListRefs, threadId);
  // Replies stored from an earlier visit can be on screen before the fresh ones. Without
  // `isCurrent`, the thread would be marked as read while newer replies are still missing.
  useReadStatusUpdate({ chatId, threadId }, isCurrent);

  // Nothing at all could be shown, so the first load has to be repeated with `retry`. If only an
  // older page failed, `next` asks for that page again.
  const isEmptyError = isError && replies.length === 0;
  // With a total of 16, a size of 15 leaves the thread unfinished and 16 completes it, even before
  // `isLastPage` is known. A parent without replies counts as 0, so it is whole at once. Without a
  // parent the bound is infinite, and only `isLastPage` decides.
  const isWhole = isLastPage || size >= (parent ? (parent.replies?.total ?? 0) : Number.POSITIVE_INFINITY);
  // Used by both returns below, so the first message and the loading or error state are already
  // visible before the list mounts.
  const oldestEnd = (
    <View style={$oldestEnd}>
      <ThreadParent message={parent} repliesCount={replies.length} />
      {!isWhole && <OlderPages isError={isEmptyError || isNextPageError} onRetry={isEmptyError ? retry : next} />}
    </View>
  );
  // Mount the list only when the replies are there: it scrolls to the last one when it mounts.
  if (!isLoaded && replies.length === 0) return <View style={$fill}>{oldestEnd}</View>;
  return (
    <View style={$fill}>
      <ChatList
        ref={register}
        rows={replies}
        isTopAligned
        renderItem={renderTeamchatMessage}
        keyExtractor={getKey}
        getItemType={getType}
        extraData={{ visible, threadId, isThreadMessage: true }}
        onReady={onReady}
        onViewableItemsChanged={onViewableItemsChanged}
        onOldestReached={next}
        renderScrollComponent={renderSheetScroll}
        onRefresh={refresh}
        OldestEnd={oldestEnd}
        NewestEnd={<View style={$newestEnd} />}
      />
    </View>
  );
}

/**
 * These two stand outside the component, so the list gets the same functions on every render.
 */
const getKey = ({ id }: TeamchatItemRow) => id;
const getType = ({ type }: TeamchatItemRow) => type;

const $fill: ViewStyle = { flex: 1 };
const $oldestEnd: ViewStyle = { paddingTop: 16 };
const $newestEnd: ViewStyle = { height: 8 };
