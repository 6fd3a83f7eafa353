/*
 * Turns reactions into a wrapping row of chips. Inbox reactions first go through
 * `toNoteReactions`, which gives them the form that notes already use, so one loop draws both.
 * Each `Reaction` also gets the variant and the ids of its conversation and message, which it
 * needs to answer presses. Outside the inbox a `More` button ends the row.
 */
import { type StyleProp, View, type ViewStyle } from 'react-native';
import { deepMemo } from '@/design/theme/deepMemo';
import type { MessageReaction } from '@/model/timeline';
import type { ShownReaction } from '../../logic/noteReactions';
import { toNoteReactions } from '../../logic/reactions';
import { More } from './More';
import { Reaction } from './Reaction';
import type { ReactionPlace } from './types';

type Props = Omit<ReactionPlace, 'variant'> & { style?: StyleProp<ViewStyle> } & (
    | { variant?: 'default'; reactions: readonly ShownReaction[] }
    | { variant: 'inbox'; reactions: readonly MessageReaction[] }
  );

/** The reactions below a message or a note, one chip for each emoji. */
export const Bar = deepMemo(function Bar({ style, ...props }: Props) {
  const { variant = 'default', conversationId, messageId } = props;
  // Tests `props.variant` and not the local `variant`, because only the former tells TypeScript
  // which type `reactions` has.
  const shown = props.variant === 'inbox' ? toNoteReactions(props.reactions) : props.reactions;
  const place = { variant, conversationId, messageId };
  return (
    <View style={[$row, style]}>
      {shown.map(({ emojiUnicode, userIds }) => (
        <Reaction key={emojiUnicode} {...place} reaction={emojiUnicode} users={userIds} />
      ))}
      {variant !== 'inbox' && <More {...place} />}
    </View>
  );
});

const $row: ViewStyle = { flexDirection: 'row', flexWrap: 'wrap', gap: 2, width: '100%' };
