/*
 * Draws the framed or plain row that stands in for a deleted message, with a notice, its time and
 * the summary of its replies. The id of the deleted message doubles as the id of the thread, both
 * for a press on the row and for the summary below the notice. The route decides whether the row
 * itself can be pressed.
 */
import { useRoute } from '@react-navigation/native';
import { View, type ViewStyle } from 'react-native';
import { CorvalineDate } from '@/core/helpers/CorvalineDate';
import { Text } from '@/design/text/Text';
import { deepMemo } from '@/design/theme/deepMemo';
import { useColours } from '@/design/theme/useColours';
import { useLocalization } from '@/i18n/useLocalization';
import type { ThreadReplies } from '@/model/teamChat';
import { openThread } from '../../actions/openThread';
import { Deleted } from './Deleted';
import { MessagePress } from './MessagePress';
import { Replies } from './Replies';
import { Timestamp } from './Timestamp';

type Props = {
  chatId: string;
  /** The id of the deleted message, and so that of its thread. */
  id: string;
  /**
   * Without it the notice stands alone, with no time beside it.
   */
  createdAt?: string;
  replies?: ThreadReplies | null;
  isThreadParent?: boolean;
};

/** Shown instead of a deleted message that still has replies. */
export const ThreadDeletedParent = deepMemo(function ThreadDeletedParent({
  chatId,
  id,
  createdAt,
  replies,
  isThreadParent = false,
}: Props) {
  const { ink } = useColours();
  const { t } = useLocalization();
  // The list of threads also draws it as a thread's first message, but there a press has to open the thread.
  const isInItsThread = useRoute().name === 'Thread' && isThreadParent;
  // An undefined `onPress` also switches off the pressed colour in `MessagePress`. No long press
  // is passed, so the hidden button there is labelled for the thread.
  return (
    <MessagePress
      isFramed={isThreadParent}
      onPress={isInItsThread ? undefined : () => openThread(chatId, id)}
      style={isThreadParent && $head}
    >
      <View style={[$columns, !replies && $centred]}>
        <Deleted />
        <View style={$content}>
          <View style={$line}>
            <Text
              preset="Text xs"
              text={t.teamchat.chat.timeline.deletedThreadParent()}
              numberOfLines={1}
              color={ink}
              style={$text}
            />
            {!!createdAt && <Timestamp date={new CorvalineDate(createdAt).getFormattedTime(true)} />}
          </View>
          {replies && <Replies {...replies} id={chatId} threadId={id} />}
        </View>
      </View>
    </MessagePress>
  );
});

/**
 * Applies only to the first message of a thread, and is merged after the frame of `MessagePress`.
 */
const $head: ViewStyle = { height: 60, justifyContent: 'center' };
const $columns: ViewStyle = { flexDirection: 'row', gap: 9 };
/**
 * Used without replies, when the single line of text is centred against the icon beside it.
 */
const $centred: ViewStyle = { alignItems: 'center' };
/**
 * `minWidth: 0` lets the column become narrower than its text, so that the notice is cut off
 * instead of pushing the row wider.
 */
const $content: ViewStyle = { flex: 1, minWidth: 0 };
const $line: ViewStyle = { flexDirection: 'row', alignItems: 'baseline' };
/**
 * `as const` keeps the literal type, as a plain `string` is no valid width for a style.
 */
const $text = { maxWidth: '80%' as const };
