import { LAUNCH_DARKLY_FLAG_KEYS } from '@/core/observability/flagKeys';
import { useAppSelector } from '@/core/store/store';
import { getInboxConversationById } from '@/features/inbox/state/selectors';
import { useCanSendMessage } from '@/features/timeline/hooks/useCanSendMessage';
import { useChatRoute } from '@/features/timeline/hooks/useChatRoute';
import { useFeatureFlag } from '@/platform/featureFlags';
import { useServerDrafts } from '../hooks/useServerDrafts';
import { ControllerLoader } from './ControllerLoader';
import { ConversationActionSheet } from './ConversationActionSheet';
import { DraftKeeper } from './DraftKeeper';

/** The composer under a conversation; none where the customer can no longer be answered. */
export function Controller() {
  const { conversationId = '', initialInputType } = useChatRoute().params;
  const { type, isError, temporary } = useAppSelector((state) => getInboxConversationById(state, conversationId)) ?? {};
  const canSend = useCanSendMessage(conversationId);
  const keepsDrafts = useFeatureFlag(LAUNCH_DARKLY_FLAG_KEYS.PersistDraft);
  const { isLoading, ...drafts } = useServerDrafts(conversationId);
  if (!conversationId) return null;
  // Opened by a link: on some channels the customer can't be answered at any time, and a text would be in vain.
  const isUnknown = !type && !isError && !temporary;
  if (isLoading || isUnknown) return <ControllerLoader variant={initialInputType === 'NOTE' ? 'NOTE' : 'CHAT'} />;
  return (
    <>
      {keepsDrafts && <DraftKeeper conversationId={conversationId} canWrite={canSend} {...drafts} />}
      {(canSend || type === 'WHATS_APP') && (
        <ConversationActionSheet conversationId={conversationId} isExpiredTimer={!canSend} />
      )}
    </>
  );
}
