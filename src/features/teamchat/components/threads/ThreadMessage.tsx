import { useAppSelector } from '@/core/store/store';
import { getChatMessage } from '../../state/selectChats';
import { getThreadMessage } from '../../state/selectThread';
import { renderTeamchatMessage } from '../chat/renderTeamchatMessage';

// These read the messages from the timelines, where live events also change reactions and the first message. The copies in
// the threads themselves lack that.

type ParentProps = { chatId: string; id: string; isVisible: boolean };

export function ParentMessage({ chatId, id, isVisible }: ParentProps) {
  const message = useAppSelector((state) => getChatMessage(state, chatId, id));
  if (!message) return null;
  return renderTeamchatMessage({
    item: { ...message, replies: null },
    extraData: { visible: isVisible ? [id] : [], isThreadParent: true },
  });
}

type ReplyProps = { threadId: string; id: string; isVisible: boolean; isFirstUnread: boolean };

export function ReplyMessage({ threadId, id, isVisible, isFirstUnread }: ReplyProps) {
  const message = useAppSelector((state) => getThreadMessage(state, threadId, id));
  if (!message) return null;
  return renderTeamchatMessage({
    item: message,
    extraData: {
      visible: isVisible ? [id] : [],
      unread: isFirstUnread ? id : undefined,
      isThreadMessage: true,
      threadId,
      withReadStatusUpdates: false,
    },
  });
}
