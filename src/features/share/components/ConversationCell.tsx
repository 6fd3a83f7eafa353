import { useLayoutEffect, useRef } from 'react';
import { type HostInstance, View } from 'react-native';
import { withHaptic } from '@/core/helpers/withHaptic';
import { navigate } from '@/core/navigation/navigationService';
import { Press } from '@/design/buttons/Press';
import { Conversation } from '@/features/inbox/components/cell/Conversation';
import type { InboxConversation } from '@/features/inbox/state/types';
import { setInert } from '@/platform/inert';
import { dismissKeyboard } from '@/platform/keyboard';

/** A conversation as in the inbox, but a press chooses it as the receiver. No swipe, no selection. */
export function ConversationCell(conversation: InboxConversation) {
  const { id, contact } = conversation;
  const row = useRef<HostInstance>(null);
  useLayoutEffect(() => setInert(row.current, true), []);

  const choose = withHaptic(() => {
    dismissKeyboard();
    navigate('Share', { conversationId: id });
  });
  return (
    <Press role="link" onPress={choose} label={contact?.displayName ?? undefined}>
      <View ref={row} pointerEvents="none" importantForAccessibility="no-hide-descendants" accessibilityElementsHidden>
        <Conversation {...conversation} />
      </View>
    </Press>
  );
}
