import type { TextStyle } from 'react-native';
import { haptic } from '@/core/helpers/haptic';
import { openBottomSheet } from '@/core/navigation/navigationService';
import { getSignedInUserIds } from '@/core/store/account/selectors';
import { store, useAppSelector } from '@/core/store/store';
import { Text } from '@/design/text/Text';
import { adaptable } from '@/design/theme/adaptable';
import { colors } from '@/design/theme/colors';
import { deepMemo } from '@/design/theme/deepMemo';
import { useTheme } from '@/design/theme/useTheme';
import { getInboxConversationById } from '@/features/inbox/state/selectors';
import { useNoteReactions } from '../../hooks/useNoteReactions';
import { toggleMessageReaction } from '../../logic/react';
import { Chip } from './Chip';
import type { ReactionPlace } from './types';

type Props = ReactionPlace & { reaction?: string; users?: string[] };

/** One emoji with the number of people who chose it. A press joins them or leaves them; a long one tells who they are. */
export const Reaction = deepMemo(function Reaction({
  reaction = '',
  users = [],
  variant = 'default',
  conversationId,
  messageId,
}: Props) {
  const { key } = useTheme();
  const ownId = useAppSelector(getSignedInUserIds).id;
  const { toggle } = useNoteReactions({ conversationId, noteId: messageId });
  const isSelected = ownId !== undefined && users.includes(ownId);

  const press = () => {
    if (variant === 'default') return toggle(reaction);
    if (!conversationId || !messageId) return;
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

  const plain = adaptable(key, colors.text.primary, colors.lightmode.text.darkGrey);
  return (
    <Chip label={`${reaction} ${users.length}`} isSelected={isSelected} onPress={press} onLongPress={openPeople}>
      <Text text={reaction} style={$emoji} />
      <Text preset="Text xs" weight="semiBold" text={users.length} color={isSelected ? colors.text.primary : plain} />
    </Chip>
  );
});

const $emoji: TextStyle = { fontSize: 14, lineHeight: 18 };
