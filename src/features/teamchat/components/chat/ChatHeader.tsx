import { haptic } from '@/core/helpers/haptic';
import { openBottomSheet } from '@/core/navigation/navigationService';
import { useAppSelector } from '@/core/store/store';
import { TeamchatHeader } from '@/design/headers/TeamchatHeader';
import { useTeamchatRoute } from '../../hooks/useTeamchatRoute';
import { getChatName } from '../../logic/getChatName';
import { getChat } from '../../state/selectDirects';

/** It reads the store itself: the screen sets it only once, and need not render when the chat changes. */
export function ChatHeader() {
  const { id, type, isNestedChat } = useTeamchatRoute().params;
  const chat = useAppSelector((state) => getChat(state, id, type));
  const { participant } = chat ?? {};
  return (
    <TeamchatHeader
      name={chat ? getChatName(chat) : undefined}
      type={type}
      member={participant && { ...participant, profileImageUrl: participant.profilePicture }}
      isNestedChat={isNestedChat}
      onHeaderPress={() => (id && type ? openBottomSheet('About', { id, type }) : haptic.error())}
    />
  );
}
