import { useRoute } from '@react-navigation/native';
import { useEffect, useRef } from 'react';
import { leaveRoute, openBottomSheet } from '@/core/navigation/navigationService';
import { useAppSelector } from '@/core/store/store';
import { Modal } from '@/design/modals/types';
import { getInboxConversationById } from '@/features/inbox/state/selectors';

/**
 * Leads back from a conversation that was deleted, or moved where the person has no access: its screen would wait for ever
 * and still take an answer. What was typed stays among the drafts.
 */
export function useLostConversation(conversationId = '') {
  const { key } = useRoute();
  const isKnown = useAppSelector((state) => getInboxConversationById(state, conversationId) !== undefined);
  const knownId = useRef('');

  useEffect(() => {
    if (isKnown) knownId.current = conversationId;
    else if (conversationId && knownId.current === conversationId) {
      leaveRoute(key);
      openBottomSheet('Modal', { modalType: Modal.NoAccess });
    }
  }, [conversationId, isKnown, key]);
}
