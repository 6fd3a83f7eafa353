import { haptic } from '@/core/helpers/haptic';
import { openBottomSheet } from '@/core/navigation/navigationService';
import { useAppSelector } from '@/core/store/store';
import { TeamchatHeader } from '@/design/headers/TeamchatHeader';
import { useTeamchatRoute } from '../../hooks/useTeamchatRoute';
import { getChatName } from '../../logic/getChatName';
import { getChat } from '../../state/selectDirects';

/**
 * The header of a team chat. It reads the chat from the store, so that `ChatScreen` can always hand over the same element:
 * for a new one it would have to set the header again.
 */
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
