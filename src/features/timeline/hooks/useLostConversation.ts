import { useRoute } from '@react-navigation/native';
import { useEffect, useRef } from 'react';
import { leaveRoute, openBottomSheet } from '@/core/navigation/navigationService';
import { useAppSelector } from '@/core/store/store';
import { getEra } from '@/core/store/thunks';

import { getInboxConversationById } from '@/features/inbox/state/selectors';
import { Modal } from '@/model/modal';

/**
 * Leads back from a conversation that was deleted, or moved where the person has no access: its screen would wait for ever
 * and still take an answer. What was typed stays among the drafts.
 */
export function useLostConversation(conversationId = '') {
  const { key } = useRoute();
  const isKnown = useAppSelector((state) => getInboxConversationById(state, conversationId) !== undefined);
  const known = useRef({ id: '', era: 0 });

  useEffect(() => {
    if (isKnown) known.current = { id: conversationId, era: getEra() };
    const { id, era } = known.current;
    // At a sign-out or a switch of the workspace everything goes, and this screen with it.
    if (isKnown || id !== conversationId || era !== getEra()) return;
    leaveRoute(key);
    openBottomSheet('Modal', { modalType: Modal.NoAccess });
  }, [conversationId, isKnown, key]);
}
