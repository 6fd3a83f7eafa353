import { ChatListRefs } from '@/features/timeline/state/ChatListRefs';

/** In ms. The list has to draw the new entry before it can scroll to it. */
const BEFORE_SCROLL = 150;

/** Scrolls the open conversation to its newest end. Call it right before an entry is added there. */
export function showNewEntry(conversationId: string) {
  ChatListRefs.get(conversationId)?.prepareForLayoutAnimationRender();
  setTimeout(() => ChatListRefs.get(conversationId)?.scrollToOffset({ offset: 0, animated: true }), BEFORE_SCROLL);
}
