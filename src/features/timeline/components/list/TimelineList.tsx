import { useEffect, useEffectEvent, useState } from 'react';
import { View, type ViewStyle } from 'react-native';
import { useAppSelector } from '@/core/store/store';
import { LoadFailed } from '@/design/emptyState/LoadFailed';
import { ChatList } from '@/design/lists/ChatList';
import { findTarget, useScrollToMessageHandlers } from '@/design/lists/useScrollToMessageHandlers';
import { useUnseenMessages } from '@/design/lists/useUnseenMessages';
import { useViewableItems } from '@/design/lists/useViewableItems';
import { getConversationUnreadCount, getInboxConversationType } from '@/features/inbox/state/selectors';
import { whenIdle } from '@/platform/whenIdle';
import { exitSearch } from '../../actions/exitSearch';
import { useChatRoute } from '../../hooks/useChatRoute';
import { useChatTimeline } from '../../hooks/useChatTimeline';
import { useListRegistration } from '../../hooks/useListRegistration';
import { useReadStatusUpdate } from '../../hooks/useReadStatusUpdate';
import { getItemType } from '../../logic/getItemType';
import { getScrollToEndChange } from '../../logic/getScrollToEndChange';
import { getRowKey, type ListRow, toListRows } from '../../logic/toListRows';
import { ChatListRefs } from '../../state/ChatListRefs';
import { getChatMessagesWithDateDividers } from '../../state/selectors';
import { TimelineCells } from '../activity/TimelineCells';
import { NewestEndBanner } from '../banners/NewestEndBanner';
import { FirstMessages } from './FirstMessages';
import { OldestEnd } from './OldestEnd';
import { renderMessages } from './renderMessages';
import { UnreadBadge } from './UnreadBadge';

type Props = {
  conversationId: string;
  /** Called after the newest entries were painted, or when there are none. */
  onSettled: () => void;
};

/** The timeline of a conversation. Give it the conversation's id as `key`: its state belongs to one conversation. */
export function TimelineList({ conversationId, onSettled }: Props) {
  const { params, setParams } = useChatRoute();
  const { messageId, attachmentId, isFromSearch = false, page = 0 } = params;
  const display = useAppSelector((state) => getChatMessagesWithDateDividers(state, conversationId));
  const { type } = useAppSelector((state) => getInboxConversationType(state, conversationId));
  const timeline = useChatTimeline(conversationId);
  const { visible, onViewableItemsChanged } = useViewableItems();
  const [isFar, setIsFar] = useState(false);
  const { list, register, isReady, onReady } = useListRegistration(ChatListRefs, conversationId);
  const { firstUnreadId, unseenCount } = useUnseenMessages({
    keys: display.messages.map(getRowKey),
    unread: display.unread,
    visible,
    // Before the list is visible nobody knows whether it opens far from its newest end.
    isFar: isFar || !isReady,
  });

  // While an older page is shown, the list does not get new messages. The badge only counts them.
  const isInPast = isFromSearch && page > 0;
  const unreadCount = useAppSelector((state) => getConversationUnreadCount(state, conversationId));

  const rows = toListRows(display, firstUnreadId);
  // Mark nothing as read before the list is visible.
  useReadStatusUpdate(conversationId, isReady ? display.unread : NONE);
  const isSettled = isReady || timeline.isError || (timeline.isLoaded && rows.length === 0);
  const settle = useEffectEvent(onSettled);
  useEffect(() => (isSettled ? whenIdle(() => settle()) : undefined), [isSettled]);
  const isJump = !!(messageId || attachmentId);
  const entries = isJump ? rows.map(({ entry }) => entry) : [];
  useScrollToMessageHandlers({ ref: list, data: isReady ? entries : [], messageId, attachmentId });

  const countUnreadBelow = () => {
    if (isInPast) return unreadCount;
    return isFar ? unseenCount : 0;
  };
  // This ends the jump to a message: it must not repeat when the list renders again.
  const endJump = () => {
    if (isJump) setParams({ messageId: undefined, attachmentId: undefined });
    if (isFromSearch && page <= 0) setParams({ isFromSearch: false });
  };
  const showNewest = () => {
    if (isInPast) return exitSearch(conversationId);
    endJump();
    list.current?.scrollToOffset({ offset: 0, animated: true });
  };

  const oldestEnd = (
    <OldestEnd
      conversationId={conversationId}
      isLastPage={timeline.isLastPage}
      isError={timeline.isNextPageError}
      onRetry={timeline.next}
    />
  );
  const newestEnd = (
    <View style={$newestEnd}>
      <TimelineCells.Typing conversationId={conversationId} />
      <NewestEndBanner conversationId={conversationId} />
    </View>
  );
  // Mount the list only with its rows: if they arrive just after the first render, it stops at a wrong scroll offset.
  // The bar below the header shows that the timeline is loading.
  if (!timeline.isLoaded)
    return (
      <View style={$fill}>
        {timeline.isError && <LoadFailed onRetry={timeline.retry} style={$fill} />}
        {rows.length > 0 && <FirstMessages conversationId={conversationId} />}
      </View>
    );
  if (rows.length === 0)
    return (
      <View style={[$fill, $atBottom]}>
        {oldestEnd}
        {newestEnd}
      </View>
    );
  const target = findTarget(entries, { messageId, attachmentId });
  return (
    <View style={$fill}>
      <ChatList
        ref={register}
        rows={rows}
        openAt={target < 0 ? undefined : target}
        renderItem={renderMessages}
        keyExtractor={getKey}
        getItemType={getType}
        estimatedItemSize={type === 'MAIL' ? MAIL_ROW : CHAT_ROW}
        extraData={{ conversationId, visible }}
        onReady={onReady}
        onDistance={(distance) => setIsFar((isNow) => getScrollToEndChange(distance) ?? isNow)}
        onLeavePlace={endJump}
        onViewableItemsChanged={onViewableItemsChanged}
        onOldestReached={timeline.next}
        // Disable it, never remove it: the list would mount again and lose its scroll offset.
        canRefresh={!isFromSearch}
        // Returns nothing: the bar below the header shows that the timeline is loading.
        onRefresh={() => void timeline.refresh()}
        OldestEnd={oldestEnd}
        NewestEnd={newestEnd}
      />
      {/* After a jump the button leads back, however near the end of the list is. */}
      <TimelineCells.ScrollToEnd isVisible={isFar || (isFromSearch && !isJump)} onPress={showNewest} />
      <UnreadBadge count={countUnreadBelow()} onPress={showNewest} />
    </View>
  );
}

/**
 * The usual height of messages and log entries. If it was larger, the list would at first draw too few rows, and measure
 * and fill itself again and again before it appears.
 */
const CHAT_ROW = 64;
const MAIL_ROW = 100;

const NONE: readonly string[] = [];

const getKey = ({ key }: ListRow) => key;
const getType = ({ entry }: ListRow) => getItemType(entry);

const $fill: ViewStyle = { flex: 1 };
const $atBottom: ViewStyle = { justifyContent: 'flex-end' };
const $newestEnd: ViewStyle = { paddingBottom: 24 };
