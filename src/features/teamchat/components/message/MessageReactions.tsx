/*
 * Draws the reactions of a message as a wrapping row of chips, one for each group that
 * `toOldReactions` makes, with the button to add another at the end. The ids of thread and message
 * travel from the props through the row into each chip, which needs them to toggle its reaction
 * and to open the sheet of people.
 */
import { View, type ViewStyle } from 'react-native';
import { withHaptic } from '@/core/helpers/withHaptic';
import { openBottomSheet } from '@/core/navigation/navigationService';
import { getSignedInUserIds } from '@/core/store/account/selectors';
import { useAppSelector } from '@/core/store/store';
import { More } from '@/features/timeline/components/reactions/More';
import { ReactionChip } from '@/features/timeline/components/reactions/ReactionChip';
import type { TeamchatReaction } from '@/model/teamChat';
import type { ReactedMessage } from '../../actions/reactions';
import { useReactionsUpdaters } from '../../hooks/useReactionsUpdaters';
import { type OldReaction, toOldReactions } from '../../logic/toOldReactions';

type Props = ReactedMessage & { reactions: readonly TeamchatReaction[] };

/** The reactions below a message, and the button to add one. */
export function MessageReactions({ reactions, ...message }: Props) {
  return (
    <View style={$row}>
      {toOldReactions(reactions).map((group) => (
        <Reaction key={group.reaction} {...group} {...message} />
      ))}
      <More variant="teamchat" conversationId={message.threadId} messageId={message.messageId} />
    </View>
  );
}

/**
 * One chip for one emoji. With `memberIds` of `['a', 'b']` it shows 2, and it is drawn as selected
 * if the signed-in user is `a` or `b`.
 */
function Reaction({ reaction, memberIds, threadId, messageId }: OldReaction & ReactedMessage) {
  // Can be undefined, in which case no chip counts as the user's own.
  const ownId = useAppSelector(getSignedInUserIds).id;
  const { toggle } = useReactionsUpdaters({ threadId, messageId });
  const openPeople = withHaptic(() => openBottomSheet('Reactions', { id: threadId, messageId, variant: 'v2teamchat' }));
  return (
    <ReactionChip
      emoji={reaction}
      count={memberIds.length}
      isSelected={ownId !== undefined && memberIds.includes(ownId)}
      isApart
      onPress={() => toggle(reaction)}
      onLongPress={openPeople}
    />
  );
}

/** The padding aligns the reactions with the text, which stands beside the author's picture. */
const $row: ViewStyle = { flexDirection: 'row', flexWrap: 'wrap', gap: 2, marginTop: 5, paddingLeft: 39 };
