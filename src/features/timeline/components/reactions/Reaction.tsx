import { haptic } from '@/core/helpers/haptic';
import { openBottomSheet } from '@/core/navigation/navigationService';
import { getSignedInUserIds } from '@/core/store/account/selectors';
import { store, useAppSelector } from '@/core/store/store';
import { deepMemo } from '@/design/theme/deepMemo';
import { getInboxConversationById } from '@/features/inbox/state/selectors';
import { toggleMessageReaction } from '../../actions/reactions';
import { useNoteReactions } from '../../hooks/useNoteReactions';
import { ReactionChip } from './ReactionChip';
import type { ReactionPlace } from './types';

/** `users` has the ids of the people who have chosen the emoji. */
type Props = ReactionPlace & { reaction: string; users: string[] };

/**
 * An emoji below a message or a note. A press adds or removes the user's reaction; a long press shows who has reacted.
 */
export const Reaction = deepMemo(function Reaction({ reaction, users, variant, conversationId, messageId }: Props) {
  const ownId = useAppSelector(getSignedInUserIds).id;
  const { toggle } = useNoteReactions({ conversationId, noteId: messageId });

  const press = () => {
    if (variant === 'default') return toggle(reaction);
    if (!conversationId) return;
    haptic.medium();
    toggleMessageReaction(reaction, conversationId, messageId);
  };
  const openPeople = () => {
    haptic.medium();
    const contactId = conversationId
      ? getInboxConversationById(store.getState(), conversationId)?.contact?.id
      : undefined;
    const place = { id: conversationId, messageId };
    openBottomSheet(
      'Reactions',
      variant === 'inbox' ? { ...place, variant, contactId } : { ...place, variant: 'note' },
    );
  };

  return (
    <ReactionChip
      emoji={reaction}
      count={users.length}
      isSelected={ownId !== undefined && users.includes(ownId)}
      onPress={press}
      onLongPress={openPeople}
    />
  );
});
