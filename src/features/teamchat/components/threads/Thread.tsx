import { type TextStyle, View, type ViewStyle } from 'react-native';
import { useAppSelector } from '@/core/store/store';
import { Text } from '@/design/text/Text';
import { text } from '@/design/text/textStyles';
import { deepMemo } from '@/design/theme/deepMemo';
import { useColours } from '@/design/theme/useColours';
import { useLocalization } from '@/i18n/useLocalization';
import type { TeamchatThread } from '@/model/teamChat';
import { openThread } from '../../actions/openThread';
import { getChatName } from '../../logic/getChatName';
import { toAuthor } from '../../logic/toAuthor';
import { getChatMessage } from '../../state/selectChats';
import { getChat } from '../../state/selectDirects';
import { getThreadMessage } from '../../state/selectThread';
import { renderTeamchatMessage } from '../chat/renderTeamchatMessage';
import { More } from './More';

// `ParentMessage` and `ReplyMessage` read their message from the timelines, which live events keep up to date. The copies in
// `TeamchatThread` lack new reactions and changes of the first message.

type ParentProps = { chatId: string; id: string; isVisible: boolean };

function ParentMessage({ chatId, id, isVisible }: ParentProps) {
  const message = useAppSelector((state) => getChatMessage(state, chatId, id));
  if (!message) return null;
  return renderTeamchatMessage({
    item: { ...message, replies: null },
    extraData: { visible: isVisible ? [id] : [], isThreadParent: true },
  });
}

type ReplyProps = { threadId: string; id: string; isVisible: boolean; isFirstUnread: boolean };

function ReplyMessage({ threadId, id, isVisible, isFirstUnread }: ReplyProps) {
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

type Props = {
  thread: TeamchatThread;
  /** The id of the first unread reply from somebody else. */
  unreadId?: string;
  isVisible: boolean;
};

/** A thread in the list of threads: its chat, its first message and the last replies. */
export const Thread = deepMemo(function Thread({ thread, unreadId, isVisible }: Props) {
  const { t } = useLocalization();
  const { hint } = useColours();
  const { parentMessage, lastMessages: replies = [], chat, replyCounts = 0 } = thread;
  const { id, chatId, createdByUser } = parentMessage;
  const { name } = toAuthor(t, createdByUser);
  // Not from `chat`, where the name of a group is as old as the last load. A direct chat is named after the other person,
  // not after the author of the message, who may be the user.
  const chatName = useAppSelector((state) => getChatName(getChat(state, chatId, null)));
  const texts = t.teamchat.threads;
  return (
    <View style={$thread}>
      <Text
        numberOfLines={1}
        text={chat.type === 'GROUP' ? texts.group(chatName || (chat.name ?? ''), name) : texts.direct(chatName || name)}
        color={hint}
        style={[text.initials, $heading]}
      />
      <ParentMessage chatId={chatId} id={id} isVisible={isVisible} />
      <More count={replyCounts - replies.length} onPress={() => openThread(chatId, id)} />
      <View style={$replies}>
        {replies.map((reply) => (
          <ReplyMessage
            key={reply.id}
            threadId={id}
            id={reply.id}
            isVisible={isVisible}
            isFirstUnread={reply.id === unreadId}
          />
        ))}
      </View>
    </View>
  );
});

const $thread: ViewStyle = { paddingHorizontal: 10 };
const $heading: TextStyle = { marginHorizontal: 8, marginBottom: 8 };
const $replies: ViewStyle = { marginLeft: 8 };
