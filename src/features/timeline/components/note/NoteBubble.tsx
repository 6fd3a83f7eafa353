/*
 * Lays out one note as a bubble at the end of the row, with the author's `Sender` beside it and
 * any reactions below. The signed-in user's id decides whether the name appears inside the bubble.
 * The text keeps room free at its end for the delivery stamp, whose place depends on the same
 * content. Presses go to `openText` and `openActions` from the props, so the component itself
 * opens nothing.
 */
import { View, type ViewStyle } from 'react-native';
import { CorvalineDate } from '@/core/helpers/CorvalineDate';
import { getSignedInUserIds } from '@/core/store/account/selectors';
import { useAppSelector } from '@/core/store/store';
import { adaptable } from '@/design/theme/adaptable';
import { colors } from '@/design/theme/colors';
import { useTheme } from '@/design/theme/useTheme';
import { useLocalization } from '@/i18n/useLocalization';
import { getSender } from '../../logic/getSender';
import { BubblePress } from '../items/BubblePress';
import { BUBBLE_PADDING, getBubbleCorners, getStampPlace, getTopSpace, SIDE_SPACE } from '../items/bubble';
import { DeliveryStamp, getStampSpace } from '../items/DeliveryStamp';
import { SENDER_SIZE, Sender } from '../items/Sender';
import { useBubbleWidth } from '../items/useBubbleWidth';
import { NoteParts } from './NoteParts';
import type { NoteVariantProps } from './types';

/** A note in a chat conversation: a bubble on the company's side. */
export function NoteBubble(note: NoteVariantProps) {
  const { noteId, conversationId, content, timestamp, writtenBy, reactions, openText, openActions } = note;
  const { key } = useTheme();
  const { t } = useLocalization();
  // Shared by the bubble and the reactions below it, so that both are laid out from the same
  // width.
  const width = useBubbleWidth();
  // Decides only about the name above the text: the `Sender` beside the bubble is drawn for the
  // user's own notes too.
  const isOwn = useAppSelector(getSignedInUserIds).id === writtenBy?.id;
  // `getSender` reads the author from a `sentBySource` field, so the author is wrapped in one.
  // `messageSource` comes after the spread and wins over a field of that name; without `writtenBy`
  // it is the only field.
  const author = getSender({ sentBySource: { ...writtenBy, messageSource: 'USER' } }, t);
  return (
    <View style={$item}>
      <View style={$row}>
        <BubblePress
          about={content}
          onDoublePress={openText}
          onLongPress={openActions}
          style={[$bubble, { width, backgroundColor: adaptable(key, colors.note.light, colors.note.note) }]}
        >
          {!isOwn && (
            <NoteParts.Sender preset="Text xs" firstName={writtenBy?.firstName} lastName={writtenBy?.lastName} />
          )}
          <NoteParts.Content content={content} endSpace={getStampSpace()} />
          <View style={getStampPlace(content ?? '')}>
            <DeliveryStamp timestamp={new CorvalineDate(timestamp).forMessage('MESSAGE')} color={colors.note.darkest} />
          </View>
        </BubblePress>
        <Sender sender={author} />
      </View>
      {reactions.length > 0 && (
        <View style={[$below, { width }]}>
          <NoteParts.Reactions
            reactions={reactions}
            messageId={noteId}
            conversationId={conversationId}
            style={$reactions}
          />
        </View>
      )}
    </View>
  );
}

const GAP = 4;
/**
 * `getTopSpace()` runs once, when the module loads, so the margin is the same for each note.
 */
const $item: ViewStyle = { marginTop: getTopSpace(), paddingHorizontal: SIDE_SPACE };
const $row: ViewStyle = { flexDirection: 'row', justifyContent: 'flex-end', alignItems: 'flex-end', gap: GAP };
/**
 * Keeps the reactions clear of the sender's size and the gap of 4, so that they end where the
 * bubble does, and moves them up by 6 to overlap its lower edge.
 */
const $below: ViewStyle = {
  alignSelf: 'flex-end',
  marginRight: SENDER_SIZE + GAP,
  marginTop: -6,
  paddingHorizontal: 8,
};
const $reactions: ViewStyle = { justifyContent: 'flex-end' };
const $bubble: ViewStyle = {
  ...getBubbleCorners('end'),
  flexShrink: 1,
  paddingHorizontal: BUBBLE_PADDING,
  paddingVertical: 7,
};
