/*
 * Wraps the inbox's conversation cell in a single pressable link that opens the Share sheet. The
 * cell lies inside Inert, so the press belongs to the wrapper, which also carries the
 * conversation's name as its label.
 */
import { withHaptic } from '@/core/helpers/withHaptic';
import { navigate } from '@/core/navigation/navigationService';
import { Press } from '@/design/buttons/Press';
import { Inert } from '@/design/shared/Inert';
import { Conversation } from '@/features/inbox/components/cell/Conversation';
import type { InboxConversation } from '@/features/inbox/state/types';
import { getConversationName } from '@/features/timeline/logic/getConversationName';
import { useLocalization } from '@/i18n/useLocalization';
import { dismissKeyboard } from '@/platform/keyboard';

/** A conversation as in the inbox, but a press chooses it as the receiver. No swipe, no selection. */
export function ConversationCell(conversation: InboxConversation) {
  const { t } = useLocalization();
  const { id } = conversation;
  // The keyboard is dismissed before the sheet opens. Just the id is passed on; the sheet reads
  // the conversation from the store when it sends.
  const choose = withHaptic(() => {
    dismissKeyboard();
    navigate('Share', { conversationId: id });
  });
  return (
    <Press role="link" onPress={choose} label={getConversationName(t, conversation)}>
      <Inert>
        <Conversation {...conversation} />
      </Inert>
    </Press>
  );
}
