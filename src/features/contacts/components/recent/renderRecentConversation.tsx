/*
 * Adapts a recent conversation to the search cell CSMessage, which draws it in the look of the
 * given variant. ContactConversations calls the exported function for each of its rows.
 */
import { getChannelDisplayName } from '@/features/inbox/logic/channelListItems';
import { getActivityMoment } from '@/features/inbox/logic/getActivityTime';
import type { RecentConversationVariant } from '@/features/search/actions/openRecentConversation';
import { CSMessage } from '@/features/search/components/cells/CSMessage';
import { useLocalization } from '@/i18n/useLocalization';
import type { RecentConversation as Conversation } from '@/model/contact';
import { getLastActivityMessage } from '../../logic/getLastActivityMessage';

type Props = { conversation: Conversation; variant: RecentConversationVariant };

function RecentConversation({ conversation, variant }: Props) {
  // The time is that of the last message, else the moment of the last activity. An empty result
  // becomes undefined, so the cell gets no blank time.
  const { id, type, inbox, lastActivity, lastMessagePayload, lastMessageActivity } = conversation;
  const { t } = useLocalization();
  return (
    <CSMessage
      variant={variant}
      message={{
        type: 'CS_MESSAGE',
        conversation: { id, type, name: inbox?.name || getChannelDisplayName(type) },
        payload: lastMessagePayload || getLastActivityMessage(lastActivity) || t.conversation.attachment(),
        sentAt: lastMessageActivity || (lastActivity && getActivityMoment(lastActivity)) || undefined,
      }}
    />
  );
}

/**
 * Uses no hooks itself, so it may be called in a loop; they run inside the element it returns. The
 * key is the conversation's id, which must be unique among the rows.
 */
export const renderRecentConversation = (conversation: Conversation, variant: RecentConversationVariant) => (
  <RecentConversation key={conversation.id} conversation={conversation} variant={variant} />
);
