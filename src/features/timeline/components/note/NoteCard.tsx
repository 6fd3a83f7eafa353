/*
 * Stacks a header, with the author's name and the time, above the text inside one pressable card.
 * Unlike `NoteBubble` it passes the author's id to `NoteParts.Sender`, which can then mark the
 * user's own notes instead of writing a name. The time stands in the header, so the text keeps its
 * default `endSpace` of 0. Reactions follow outside the pressable area, and only if there are
 * some.
 */
import { type TextStyle, View, type ViewStyle } from 'react-native';
import { ControllerVerticalDivider } from '@/design/composer/ControllerVerticalDivider';
import { adaptable } from '@/design/theme/adaptable';
import { colors } from '@/design/theme/colors';
import { spacing } from '@/design/theme/spacing';
import { useTheme } from '@/design/theme/useTheme';
import { BubblePress } from '../items/BubblePress';
import { SIDE_SPACE } from '../items/bubble';
import { EmailContainer } from '../mail/EmailContainer';
import { NoteParts } from './NoteParts';
import type { NoteVariantProps } from './types';

/** A note in a mail conversation: a card as wide as the mails. */
export function NoteCard(note: NoteVariantProps) {
  const { noteId, conversationId, content, timestamp, writtenBy, reactions, openText, openActions } = note;
  const { key } = useTheme();
  const backgroundColor = adaptable(key, colors.note.light, colors.note.note);
  return (
    <View style={$item}>
      <BubblePress about={content} onDoublePress={openText} onLongPress={openActions}>
        <EmailContainer style={[$card, { backgroundColor, borderColor: colors.note.dark }]}>
          <ControllerVerticalDivider style={$stripe} />
          <View style={$header}>
            <NoteParts.Sender
              senderId={writtenBy?.id}
              firstName={writtenBy?.firstName}
              lastName={writtenBy?.lastName}
              style={$name}
            />
            <NoteParts.Timestamp timestamp={timestamp} />
          </View>
          <NoteParts.Content content={content} />
        </EmailContainer>
      </BubblePress>
      {reactions.length > 0 && (
        <NoteParts.Reactions
          reactions={reactions}
          messageId={noteId}
          conversationId={conversationId}
          style={$reactions}
        />
      )}
    </View>
  );
}

const $item: ViewStyle = { marginTop: 10, paddingHorizontal: SIDE_SPACE };
const $card: ViewStyle = { padding: spacing.md, gap: 6 };
/**
 * Absolute, so it takes no part in the card's column and its gap of 6. From -2 with a width of 3
 * it reaches to 1, which puts it across the card's left edge.
 */
const $stripe: ViewStyle = { position: 'absolute', left: -2, top: 14, width: 3, backgroundColor: colors.note.darkest };
const $header: ViewStyle = { flexDirection: 'row', justifyContent: 'space-between', alignItems: 'center', gap: 8 };
/**
 * Takes the width that the time leaves, so a long name is cut before it can push the time out.
 */
const $name: TextStyle = { flex: 1 };
/**
 * The negative margin pulls the chips up over the card's lower edge.
 */
const $reactions: ViewStyle = { marginTop: -8, paddingHorizontal: 12 };
