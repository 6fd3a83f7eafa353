/*
 * Renders a row whose bubble stacks an optional forwarded mark, the quote, the files of the reply
 * and its own text with the stamp. The sender variant is worked out once and decides the side,
 * from which the colour and the corners follow, and the look of the inner parts. The answered
 * message arrives inside the props of the reply; the store supplies just the contact, which helps
 * to name its writer. As the row is wrapped in `rowMemo`, a change of `isVisible` renders it again
 * only if the reply has files of its own.
 */
import { View, type ViewStyle } from 'react-native';
import { withHaptic } from '@/core/helpers/withHaptic';
import { useAppSelector } from '@/core/store/store';
import { borders } from '@/design/theme/borders';
import { useTheme } from '@/design/theme/useTheme';
import { getInboxConversationContactAndType } from '@/features/inbox/state/selectors';
import { useLocalization } from '@/i18n/useLocalization';
import type { MessageAttachment, TimelineMessage } from '@/model/timeline';
import { openMessageQuickActionsWithReactions } from '../../actions/openMessageQuickActionsWithReactions';
import { scrollToRepliedMessage } from '../../actions/scrollToRepliedMessage';
import { getSenderVariant } from '../../logic/getSender';
import { getStamp } from '../../logic/getStamp';
import { getWriterName } from '../../logic/getWriterName';
import { MessageAttachments } from '../attachments/MessageAttachments';
import { $bubble, getBubbleColor, getBubbleCorners } from './bubble';
import { Forwarded } from './Forwarded';
import { MessageRow } from './MessageRow';
import { RepliedMessageQuote } from './RepliedMessageQuote';
import { rowMemo } from './rowMemo';
import { StampedContent } from './StampedContent';
import type { MessageProps } from './types';
import { useBubbleWidth } from './useBubbleWidth';

/** A message that answers an earlier one. It shows a quote; a press on that scrolls to the answered message. */
export const Reply = rowMemo(function Reply(message: MessageProps) {
  // `repliedToMessage` can be missing. The quote then has an empty title and neither text nor
  // file, and a press on it does nothing.
  const { conversationId = '', payload, attachments, repliedToMessage } = message;
  const { key } = useTheme();
  // Set as the width and not as a limit, so a short reply gets a wide bubble too: 300 in a window
  // of 400. `maxWidth` in `$bubble` still keeps it within its row.
  const width = useBubbleWidth();
  const { t } = useLocalization();
  const { contact } = useAppSelector((state) => getInboxConversationContactAndType(state, conversationId));
  const variant = getSenderVariant(message);
  const side = variant === 'inbound' ? 'start' : 'end';
  // Whatever is not "inbound" counts as outbound here, because the quote accepts just these two
  // values. `side` follows the same rule, so that colours and corners match.
  const look = variant === 'inbound' ? 'inbound' : 'outbound';
  const $colour = { backgroundColor: getBubbleColor(key, side) };
  return (
    <MessageRow message={message} variant={variant}>
      <View style={[$bubble, { width }, getBubbleCorners(side, message.position), $colour]}>
        {message.forwarded && <Forwarded variant={look} />}
        <RepliedMessageQuote
          variant={look}
          title={repliedToMessage ? getWriterName(repliedToMessage, t, contact) : ''}
          description={repliedToMessage?.payload}
          attachment={getQuotedFile(repliedToMessage)}
          onPress={() => repliedToMessage && scrollToRepliedMessage(conversationId, repliedToMessage.id)}
        />
        <MessageAttachments
          variant="reply"
          preset={look}
          attachments={attachments}
          conversationId={conversationId}
          isVisible={message.isVisible}
          onLongPress={withHaptic(() => openMessageQuickActionsWithReactions(conversationId, message.id))}
          containerStyle={$files}
          adaptiveStyle={$file}
        />
        <StampedContent title={(payload ?? '').trimEnd()} variant={look} stamp={getStamp(message, variant, key)} />
      </View>
    </MessageRow>
  );
});

/** The first file of the answered message, for the quote. Answered messages can lack some of their fields. */
function getQuotedFile(answered?: Partial<TimelineMessage> | null) {
  // `Partial` makes the compiler ask for a fallback where the quote needs a string. Without an
  // answered message, or with an empty list of files, this is undefined and the quote shows no
  // thumbnail. Further files are ignored.
  const file: Partial<MessageAttachment> | undefined = answered?.attachments?.[0];
  return (
    file && {
      id: file.id ?? '',
      url: file.absoluteFileUrl ?? '',
      thumbnailUrl: file.thumbnailUrl,
      filename: file.fileName ?? '',
      type: file.contentType,
      blurhash: file.blurhash || undefined,
    }
  );
}

/**
 * The same negative side margin as in `$boxInBubble`, so that the files line up with the quote:
 * both begin 10 - 4 = 6 from the edge of the bubble.
 */
const $files: ViewStyle = { gap: 4, marginBottom: 6, marginHorizontal: -4 };
const $picture: ViewStyle = { width: '100%', height: 271, borderRadius: borders.stack };
/**
 * The three kinds share one style object, so a change to `$picture` affects them all.
 */
const $file = { pdf: $picture, image: $picture, video: $picture };
