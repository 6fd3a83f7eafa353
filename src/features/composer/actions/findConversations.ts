import type { RootState } from '@/core/store/store';
import { getInboxConversationById } from '@/features/inbox/state/selectors';
import { getTimelineIds } from '@/features/timeline/state/selectors';
import type { Target } from '../state/composer';

export type ToCustomer = Extract<Target, { type: 'MESSAGE' | 'NOTE' | 'FIRST' }>;

/** The conversations in which a message to this target can appear, as far as their timelines are in the store. */
export function findConversations(state: RootState, target: ToCustomer): string[] {
  if (target.type !== 'FIRST') return [target.conversationId];
  return getTimelineIds(state).filter((id) => {
    const { contact, type, temporary } = getInboxConversationById(state, id) ?? {};
    const isSameType = !target.conversationType || type === target.conversationType;
    return !temporary && contact?.id === target.contactId && isSameType;
  });
}
