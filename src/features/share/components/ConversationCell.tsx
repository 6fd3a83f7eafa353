import { withHaptic } from '@/core/helpers/withHaptic';
import { navigate } from '@/core/navigation/navigationService';
import { Press } from '@/design/buttons/Press';
import { Inert } from '@/design/shared/Inert';
import { Conversation } from '@/features/inbox/components/cell/Conversation';
import type { InboxConversation } from '@/features/inbox/state/types';
import { dismissKeyboard } from '@/platform/keyboard';

/** A conversation as in the inbox, but a press chooses it as the receiver. No swipe, no selection. */
export function ConversationCell(conversation: InboxConversation) {
  const { id, contact } = conversation;
  const choose = withHaptic(() => {
    dismissKeyboard();
    navigate('Share', { conversationId: id });
  });
  return (
    <Press role="link" onPress={choose} label={contact?.displayName ?? undefined}>
      <Inert>
        <Conversation {...conversation} />
      </Inert>
    </Press>
  );
}
