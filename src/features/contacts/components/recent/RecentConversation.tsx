/*
 * Turns a recent conversation into the message shape that CSMessage draws, filling gaps from the
 * next best source on the way. The exported function wraps this in an element with a key, for use
 * in lists.
 */
import { getActivityMoment } from '@/features/inbox/logic/getActivityTime';
import type { RecentConversationVariant } from '@/features/search/actions/openRecentConversation';
import { CSMessage } from '@/features/search/components/cells/CSMessage';
import { getLastActivityMessage } from '@/features/timeline/logic/getLastActivityMessage';
import { useLocalization } from '@/i18n/useLocalization';
import { getNewChannelTranslatedName } from '@/model/channelNames';
import type { RecentConversation as Conversation } from '@/model/contact';

type Props = { conversation: Conversation; variant: RecentConversationVariant };

function RecentConversation({ conversation, variant }: Props) {
  // The text is the last message, else one made from the last activity, else the word for an
  // attachment. The name is the inbox name, else the translated channel name, else empty.
  const { id, type, inbox, lastActivity, lastMessagePayload, lastMessageActivity } = conversation;
  const { t } = useLocalization();
  return (
    <CSMessage
      variant={variant}
      message={{
        type: 'CS_MESSAGE',
        conversation: { id, type, name: inbox?.name || getNewChannelTranslatedName(type) || '' },
        payload: lastMessagePayload || getLastActivityMessage(lastActivity) || t.conversation.attachment(),
        sentAt: lastMessageActivity || (lastActivity && getActivityMoment(lastActivity)) || undefined,
      }}
    />
  );
}

/**
 * The key is the position in the list. The variant is the third argument, where map would pass the
 * array, so wrap this in a callback instead of handing it to map directly.
 */
export const renderRecentConversation = (
  conversation: Conversation,
  index: number,
  variant: RecentConversationVariant,
) => <RecentConversation key={index} conversation={conversation} variant={variant} />;
