/*
 * Shows the messages of one chat in a list that runs from newest to oldest, and opens it at the
 * message named by the route or else at the first unread one. Messages come from the store, while
 * `useChatTimeline` supplies the loading state and the calls for refresh, retry and the next page.
 * The list reports its readiness, distance and visible items back, and these decide what counts as
 * unseen and when the chat may be marked as read. Without rows, `EmptyChat` takes the place of the
 * list.
 */
import { useState } from 'react';
import { Platform, View, type ViewStyle } from 'react-native';
import { useAppSelector } from '@/core/store/store';
import { ChatList } from '@/design/lists/ChatList';
import { findTarget, useScrollToMessageHandlers } from '@/design/lists/useScrollToMessageHandlers';
import { useUnseenMessages } from '@/design/lists/useUnseenMessages';
import { useViewableItems } from '@/design/lists/useViewableItems';
import { UnreadBadge } from '@/features/timeline/components/list/UnreadBadge';
import { useListRegistration } from '@/features/timeline/hooks/useListRegistration';
import { getScrollToEndChange } from '@/features/timeline/logic/getScrollToEndChange';
import type { V2Chat } from '@/model/teamChat';
import { useChatTimeline } from '../../hooks/useChatTimeline';
import { useReadStatusUpdate } from '../../hooks/useReadStatusUpdate';
import { useTeamchatRoute } from '../../hooks/useTeamchatRoute';
import type { TeamchatRow } from '../../logic/toChatRows';
import { ListRefs } from '../../state/ListRefs';
import { getChatMessagesWithDateDividers } from '../../state/selectChats';
import { EmptyChat } from './EmptyChat';
import { OldestEnd } from './OldestEnd';
import { renderTeamchatMessage } from './renderTeamchatMessage';

type Props = { id: string; chat: V2Chat | null };

/** The messages of a chat. Give it the chat's id as `key`: its state belongs to one chat. */
export function ChatTimeline({ id, chat }: Props) {
  const { params, setParams } = useTeamchatRoute();
  const { messageId, attachmentId } = params;
  const { messages, unread } = useAppSelector((state) => getChatMessagesWithDateDividers(state, id));
  const timeline = useChatTimeline(id);
  const { visible, onViewableItemsChanged } = useViewableItems();
  // `getScrollToEndChange` may return nothing for a distance; the former value then stays.
  const [isFar, setIsFar] = useState(false);
  const keys = messages.map(getKey);
  const { list, register, isReady, onReady } = useListRegistration(ListRefs, id);
  // Mark nothing as read before the list is visible.
  const { firstUnreadId, unseenCount } = useUnseenMessages({ keys, unread, visible, isFar: isFar || !isReady });
  // The store's order is turned round, so index 0 and offset 0 belong to the newest message.
  // `keys` keeps the store's order for `useUnseenMessages`.
  const rows = messages.toReversed();
  // An empty chat never mounts the list, so `isReady` can't be awaited there; having no rows
  // counts instead.
  useReadStatusUpdate({ chatId: id }, timeline.isCurrent && (isReady || rows.length === 0));

  const isJump = !!(messageId || attachmentId);
  // With an empty array the hook has no row to scroll to, so nothing happens before the list is
  // ready or without a target in the route. The call has to stay above the early return, as hooks
  // must run in every render.
  useScrollToMessageHandlers({ ref: list, data: isReady && isJump ? rows : [], messageId, attachmentId });
  const isSearchedMessage = (itemId: string, attachments: readonly { id: string }[] = []) =>
    isJump && (itemId === messageId || attachments.some((attachment) => attachment.id === attachmentId));
  // If the jump to a message did not end, the list would scroll back there when older messages load.
  const endJump = () => {
    if (isJump) setParams({ messageId: undefined, attachmentId: undefined });
  };
  const showNewest = () => {
    endJump();
    list.current?.scrollToOffset({ offset: 0, animated: true });
  };

  if (rows.length === 0) return <EmptyChat chat={chat} {...timeline} onRetry={timeline.retry} />;
  // A jump wins over the first unread message. With rows m3, m2, m1 and a jump to m2 the target is
  // 1; a negative result leaves `openAt` undefined.
  const target = findTarget(rows, isJump ? { messageId, attachmentId } : { messageId: firstUnreadId });
  return (
    <View style={$fill}>
      <ChatList
        ref={register}
        rows={rows}
        openAt={target < 0 ? undefined : target}
        renderItem={renderTeamchatMessage}
        keyExtractor={getKey}
        getItemType={getType}
        extraData={{ visible, unread: firstUnreadId, isSearchedMessage }}
        // Only on iOS can the keyboard follow the finger.
        keyboardDismissMode={Platform.OS === 'ios' ? 'interactive' : 'on-drag'}
        onReady={onReady}
        onDistance={(distance) => setIsFar((isNow) => getScrollToEndChange(distance) ?? isNow)}
        onLeavePlace={endJump}
        onViewableItemsChanged={onViewableItemsChanged}
        onOldestReached={timeline.next}
        onRefresh={timeline.refresh}
        OldestEnd={
          <OldestEnd
            chat={chat}
            isLastPage={timeline.isLastPage}
            isError={timeline.isNextPageError}
            onRetry={timeline.next}
          />
        }
        NewestEnd={<View style={$newestEnd} />}
      />
      {isFar && <UnreadBadge count={unseenCount} onPress={showNewest} />}
    </View>
  );
}

const getKey = ({ id }: TeamchatRow) => id;
const getType = ({ type }: TeamchatRow) => type;

const $fill: ViewStyle = { flex: 1 };
const $newestEnd: ViewStyle = { height: 8 };
