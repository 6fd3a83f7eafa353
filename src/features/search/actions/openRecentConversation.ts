import { sleep } from '@/core/helpers/sleep';
import { pop, push } from '@/core/navigation/navigationService';
import { isChatInFront } from '@/features/timeline/actions/chatRoute';

/**
 * The screen with the pressed row. "recent-conversations-same" is the row of the conversation from which the profile
 * was opened. "default" is the row of a search result, which opens in another way: it does nothing here.
 */
export type RecentConversationVariant =
  'default' | 'contact-profile' | 'recent-conversations' | 'recent-conversations-same';

/** How many screens to close: the profile, and the full list above it. */
const screensAbove: Record<RecentConversationVariant, number> = {
  default: 0,
  'contact-profile': 1,
  'recent-conversations': 2,
  'recent-conversations-same': 2,
};

/** In ms. Lets those screens begin to close before the next one opens. */
const LEAVING = 30;

export async function openRecentConversation(conversationId: string, variant: RecentConversationVariant) {
  const count = screensAbove[variant];
  if (count === 0) return;
  pop(count);
  // The conversation itself is not open if the profile was opened from its row in the inbox.
  if (variant === 'recent-conversations-same' && isChatInFront(conversationId)) return;
  await sleep(LEAVING);
  push('Chat', { conversationId });
}
