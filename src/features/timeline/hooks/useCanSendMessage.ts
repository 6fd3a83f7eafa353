import { useMemo } from 'react';
import { LAUNCH_DARKLY_FLAG_KEYS } from '@/core/observability/flagKeys';
import { useAppSelector } from '@/core/store/store';
import { getInboxConversationById } from '@/features/inbox/state/selectors';
import type { InboxConversation } from '@/features/inbox/state/types';
import { isExpired } from '@/model/isExpired';
import { useFeatureFlag } from '@/platform/featureFlags';

export function canSendMessage(conversation: InboxConversation | undefined, isMigrationEnforced: boolean) {
  const { type, openUntil, isNylasV2, messageChannelConfiguration: channel } = conversation ?? {};
  if (type === 'MAIL' && (isNylasV2 || (isMigrationEnforced && channel?.channelConfigurationType === 'NYLAS_MAIL')))
    return false;
  if (openUntil) return !isExpired(openUntil);
  // Only WhatsApp always has a reply window: one that is not known counts as closed.
  return type !== 'WHATS_APP';
}

/** Whether a message may be written to the customer. A window that closes is noticed with the next change. */
export function useCanSendMessage(conversationId?: string): boolean {
  const conversation = useAppSelector((state) =>
    conversationId ? getInboxConversationById(state, conversationId) : undefined,
  );
  const isMigrationEnforced = useFeatureFlag(LAUNCH_DARKLY_FLAG_KEYS.EnforceNylasMigration);
  // The clock is an input too, which the compiler does not see: a redraw must not take the composer from a writer.
  return useMemo(() => canSendMessage(conversation, isMigrationEnforced), [conversation, isMigrationEnforced]);
}
