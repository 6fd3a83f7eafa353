/*
 * Builds the visible content of one message, with the picture on the left, the text, files, shared
 * card and replies beside it, and the reactions below. The props first become display values:
 * author, time, card and one long-press handler that several parts share. Flags then change the
 * result: the parent of a thread loses its actions and its link to the replies, while a thread
 * message passes its thread's id on. A headless message has no picture, name or time.
 */
import { type TextStyle, View, type ViewStyle } from 'react-native';
import { CorvalineDate } from '@/core/helpers/CorvalineDate';
import { useTimeText } from '@/core/helpers/useTimeText';
import { withHaptic } from '@/core/helpers/withHaptic';
import { Avatar } from '@/design/people/Avatar';
import { Text } from '@/design/text/Text';
import { useColours } from '@/design/theme/useColours';
import { rowMemo } from '@/features/timeline/components/items/rowMemo';
import { useLocalization } from '@/i18n/useLocalization';
import { navigateToSharedChat } from '../../actions/navigateToSharedChat';
import { openMessageActions } from '../../actions/openMessageActions';
import { toAuthor } from '../../logic/toAuthor';
import { toSharedCard } from '../../logic/toSharedCard';
import { TeamchatMessageAttachments, VERTICAL_OFFSET } from '../attachments/TeamchatMessageAttachments';
import { Shared } from '../sharedCard/Shared';
import { MessageReactions } from './MessageReactions';
import { MessageText } from './MessageText';
import { PersonPress } from './PersonPress';
import { Replies } from './Replies';
import { Timestamp } from './Timestamp';
import type { V2TeamchatProps } from './types';

/** The content of a message's row: author, text, files, reactions and replies. */
export const MessageBody = rowMemo(function MessageBody(message: V2TeamchatProps) {
  const { id, chatId, createdAt, createdByUser, text = '', attachments = [], reactions = [] } = message;
  const { replies, variant = 'full', isThreadParent = false, isThreadMessage = false, isVisible = false } = message;
  const { avatar, ink } = useColours();
  const { t } = useLocalization();
  // Undefined outside a thread, even if the list passes a `threadId`. Reactions then take the
  // chat's id: a message of chat c1 gets c1, one in thread t1 gets t1.
  const parentId = isThreadMessage ? message.threadId : undefined;
  const isHeadless = variant === 'headless';
  const author = toAuthor(t, createdByUser);
  const time = useTimeText(() => {
    const date = new CorvalineDate(createdAt);
    return isThreadParent || isThreadMessage ? date.getThreadTime(t) : date.getFormattedTime(true);
  });
  const card = toSharedCard(t, message);
  // Undefined switches off the long press for the author, the files and the card together, so the
  // parent of a thread offers no actions.
  const openActions = isThreadParent
    ? undefined
    : withHaptic(() => openMessageActions({ id, chatId, threadId: parentId }));
  // Picture and name share these props. An author without an id is still shown, but no user is
  // passed on.
  const person = {
    user: createdByUser?.id && !isThreadParent ? createdByUser : undefined,
    onLongPress: openActions,
  };

  // The parent of a thread counts as visible at all times and gets the reactions row even with no
  // reactions. For the replies, the message's own id is the id of the thread.
  return (
    <>
      <View style={$columns}>
        {isHeadless ? (
          <View style={$picture} />
        ) : (
          <PersonPress {...person} isHidden style={$picture}>
            <Avatar
              size={PICTURE}
              url={createdByUser?.profilePicture}
              initials={author.initials}
              style={{ backgroundColor: avatar }}
              textStyle={$initials}
            />
          </PersonPress>
        )}
        <View style={$content}>
          {!isHeadless && (
            <View style={$header}>
              <PersonPress {...person} style={$name}>
                <Text preset="Text sm" text={author.name} numberOfLines={1} color={ink} />
              </PersonPress>
              <Timestamp date={time} />
            </View>
          )}
          {!!text && <MessageText text={text} isEdited={Boolean(message.editedAt)} />}
          <TeamchatMessageAttachments
            attachments={attachments}
            chatId={chatId}
            sentAt={createdAt}
            isVisible={isThreadParent || isVisible}
            isThreadParent={isThreadParent || (isThreadMessage && message.withReadStatusUpdates === false)}
            onLongPress={openActions}
            style={{ marginTop: text ? VERTICAL_OFFSET : 4 }}
          />
          {card && (
            <Shared
              {...card}
              onPress={() => void navigateToSharedChat({ chatId: card.conversationId, messageId: card.messageId })}
              onLongPress={openActions}
              style={$card}
            />
          )}
          {replies && !isThreadParent && <Replies {...replies} id={chatId} threadId={id} onLongPress={openActions} />}
        </View>
      </View>
      {(reactions.length > 0 || isThreadParent) && (
        <MessageReactions reactions={reactions} threadId={parentId ?? chatId} messageId={id} />
      )}
    </>
  );
});

const PICTURE = 32;
const $columns: ViewStyle = { flexDirection: 'row', gap: 9 };
/**
 * Also the width of the empty view in a headless row, so its text starts 32 + 9 = 41 from the
 * left, like that of a full row.
 */
const $picture: ViewStyle = { width: PICTURE };
const $initials: TextStyle = { fontSize: 14, fontWeight: '500' };
const $content: ViewStyle = { flex: 1, minWidth: 0 };
const $header: ViewStyle = { flexDirection: 'row', alignItems: 'baseline', marginBottom: 2 };
/**
 * Leaves at least 15% of the header to the time.
 */
const $name: ViewStyle = { flexShrink: 1, maxWidth: '85%' };
const $card: ViewStyle = { marginTop: 8, marginRight: 16 };
