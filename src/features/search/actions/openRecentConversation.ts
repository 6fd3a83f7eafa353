import { sleep } from '@/core/helpers/sleep';
import { pop, push } from '@/core/navigation/navigationService';

/** Where the row of a conversation stands. "same": it is the conversation that lies beneath. */
export type RecentConversationVariant =
  'default' | 'contact-profile' | 'contact-profile-same' | 'recent-conversations' | 'recent-conversations-same';

/** The screens that lie over the conversation: the profile, and the full list above it. */
const screensAbove: Record<RecentConversationVariant, number> = {
  default: 0,
  'contact-profile': 1,
  'contact-profile-same': 1,
  'recent-conversations': 2,
  'recent-conversations-same': 2,
};

/** The next screen comes after those have begun to leave. */
const LEAVING = 30;

export async function openRecentConversation(conversationId: string, variant: RecentConversationVariant) {
  const count = screensAbove[variant];
  if (count === 0) return;
  pop(count);
  if (variant.endsWith('-same')) return;
  await sleep(LEAVING);
  push('Chat', { conversationId });
}
