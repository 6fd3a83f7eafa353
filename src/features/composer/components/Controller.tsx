/*
 * Decides what stands below the timeline from the route, the right to send and the loaded drafts.
 * While the drafts load it shows a placeholder; after that, the same result feeds both the draft
 * keeper and the composer.
 */
import { LAUNCH_DARKLY_FLAG_KEYS } from '@/core/observability/flagKeys';
import { useFeatureFlag } from '@/core/observability/useFeatureFlag';
import { useAppSelector } from '@/core/store/store';
import { getInboxConversationType } from '@/features/inbox/state/selectors';
import { useCanSendMessage } from '@/features/timeline/hooks/useCanSendMessage';
import { useChatRoute } from '@/features/timeline/hooks/useChatRoute';
import { useServerDrafts } from '../hooks/useServerDrafts';
import { ControllerLoader } from './ControllerLoader';
import { ConversationActionSheet } from './ConversationActionSheet';
import { DraftKeeper } from './DraftKeeper';

/**
 * The composer below a conversation. Hidden when the customer can no longer be answered, except on WhatsApp, where
 * templates can still be sent then.
 */
export function Controller() {
  const { conversationId = '', initialInputType } = useChatRoute().params;
  const { type } = useAppSelector((state) => getInboxConversationType(state, conversationId));
  const canSend = useCanSendMessage(conversationId);
  const keepsDrafts = useFeatureFlag(LAUNCH_DARKLY_FLAG_KEYS.PersistDraft);
  const { isLoading, ...drafts } = useServerDrafts(conversationId);
  // Stands after the hooks, since React needs the same hooks in each render.
  if (!conversationId) return null;
  if (isLoading) return <ControllerLoader variant={initialInputType === 'NOTE' ? 'NOTE' : 'CHAT'} />;
  // DraftKeeper does not depend on canSend, so it stays when the composer is hidden. With canSend
  // false, an SMS conversation gets no composer, but a WhatsApp one gets it with isExpiredTimer
  // set.
  return (
    <>
      {keepsDrafts && <DraftKeeper conversationId={conversationId} canWrite={canSend} {...drafts} />}
      {(canSend || type === 'WHATS_APP') && (
        <ConversationActionSheet
          conversationId={conversationId}
          isExpiredTimer={!canSend}
          hasNoteDraft={!!drafts.latestNote}
        />
      )}
    </>
  );
}
