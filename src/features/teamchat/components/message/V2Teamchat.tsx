/*
 * Connects a message with its gestures: it works out from the route and the kind of message which
 * thread a press opens, if any, and which menu a long press opens. The row handles the gestures,
 * while highlight and body draw the contents.
 */
import { useRoute } from '@react-navigation/native';
import { deepMemo } from '@/design/theme/deepMemo';
import { openMessageActions } from '../../actions/openMessageActions';
import { openThread } from '../../actions/openThread';
import { Highlight } from './Highlight';
import { MessageBody } from './MessageBody';
import { MessagePress } from './MessagePress';
import type { V2TeamchatProps } from './types';

/** A message of the team chat. A press opens its thread, a long press its menu. */
export const V2Teamchat = deepMemo(function V2Teamchat(message: V2TeamchatProps) {
  const { id, chatId, threadId, isThreadParent = false, isThreadMessage = false } = message;
  const { isVisible = false, isSearchedMessage = false } = message;
  // `threadId` counts only for a reply. Reply `m` in thread `parent` opens `parent`; an ordinary
  // message `m` opens `m`, a thread of its own.
  const parentId = isThreadMessage ? threadId : undefined;
  const isInItsThread = useRoute().name === 'Thread' && (isThreadParent || isThreadMessage);

  return (
    <MessagePress
      about={message.text}
      isFramed={isThreadParent}
      onPress={isInItsThread ? undefined : () => openThread(chatId, parentId ?? id)}
      onLongPress={isThreadParent ? undefined : () => openMessageActions({ id, chatId, threadId: parentId })}
    >
      <Highlight id={id} isTarget={isSearchedMessage} isVisible={isVisible} />
      <MessageBody {...message} />
    </MessagePress>
  );
});
