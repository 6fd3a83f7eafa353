import type { ConversationLastActivity } from '@/model/conversation';

/** The text of a conversation's last activity, for previews outside the inbox. */
export function getLastActivityMessage(activity?: ConversationLastActivity | null): string {
  if (!activity) return '';
  return (activity.type === 'NOTE' ? activity.text : activity.payload) ?? '';
}
