import { useMemo } from 'react';
import { useAppState } from '@/core/helpers/useAppState';
import { LAUNCH_DARKLY_FLAG_KEYS } from '@/core/observability/flagKeys';
import { useFeatureFlag } from '@/core/observability/useFeatureFlag';
import { useAppSelector } from '@/core/store/store';
import { getInboxConversationById } from '@/features/inbox/state/selectors';
import type { InboxConversation } from '@/features/inbox/state/types';
import { isExpired } from '@/model/isExpired';

export function canSendMessage(conversation: InboxConversation | undefined, isMigrationEnforced: boolean) {
  const { type, openUntil, isNylasV2, messageChannelConfiguration: channel } = conversation ?? {};
  if (type === 'MAIL' && (isNylasV2 || (isMigrationEnforced && channel?.channelConfigurationType === 'NYLAS_MAIL')))
    return false;
  if (openUntil) return !isExpired(openUntil);
  // The end of the reply window is unknown. On WhatsApp there always is one, so treat it as closed.
  return type !== 'WHATS_APP';
}

/**
 * Whether a message can be sent to the customer. Notices the end of the reply window only when the conversation
 * changes or the app comes back.
 */
export function useCanSendMessage(conversationId?: string): boolean {
  'use no memo'; // The React compiler would drop `appState` from the dependencies.
  const conversation = useAppSelector((state) =>
    conversationId ? getInboxConversationById(state, conversationId) : undefined,
  );
  const isMigrationEnforced = useFeatureFlag(LAUNCH_DARKLY_FLAG_KEYS.EnforceNylasMigration);
  const appState = useAppState();
  // `useMemo` is needed here: the result also depends on the time, and the composer must not vanish while the user
  // types.
  // biome-ignore lint/correctness/useExhaustiveDependencies: the window can end while the app is in the background
  return useMemo(
    () => canSendMessage(conversation, isMigrationEnforced),
    [conversation, isMigrationEnforced, appState],
  );
}
