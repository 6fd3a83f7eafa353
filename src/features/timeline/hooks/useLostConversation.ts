import { useIsFocused, useRoute } from '@react-navigation/native';
import { useEffect, useRef } from 'react';
import { leaveRoute, openBottomSheet } from '@/core/navigation/navigationService';
import { useAppSelector } from '@/core/store/store';
import { getEra } from '@/core/store/thunks';
import { getInboxConversationById } from '@/features/inbox/state/selectors';
import { Modal } from '@/model/modal';

/**
 * Closes the screen of a conversation that was deleted, or moved to an inbox without access for this user. Otherwise it
 * would load forever. A typed text is kept in the drafts. A covered screen closes only when it is shown again:
 * otherwise the browser's next "back" would restore it, and discard what was typed in a form above it.
 */
export function useLostConversation(conversationId: string) {
  const { key } = useRoute();
  const isFocused = useIsFocused();
  const isKnown = useAppSelector((state) => getInboxConversationById(state, conversationId) !== undefined);
  const known = useRef({ id: '', era: 0 });

  useEffect(() => {
    if (isKnown) known.current = { id: conversationId, era: getEra() };
    const { id, era } = known.current;
    // Do nothing after a sign-out or a change of the workspace: that removes all conversations and closes the screens
    // itself.
    if (isKnown || !isFocused || id !== conversationId || era !== getEra()) return;
    leaveRoute(key);
    openBottomSheet('Modal', { modalType: Modal.NoAccess });
  }, [conversationId, isKnown, isFocused, key]);
}
