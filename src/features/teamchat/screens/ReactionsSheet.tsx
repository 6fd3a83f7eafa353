import { type RouteProp, useRoute } from '@react-navigation/native';
import type { RouteParams } from '@/core/navigation/types';
import { useAppSelector } from '@/core/store/store';
import { ReactionGroups } from '@/features/timeline/components/reactions/ReactionGroups';
import { toOldReactions } from '../logic/toOldReactions';
import { getChatMessage } from '../state/selectChats';
import { getThreadMessage } from '../state/selectThread';

/** The people who have reacted to a message. `id` is that of the chat or, for a reply, of the thread's first message. */
export default function ReactionsSheet() {
  const { id = '', messageId } = useRoute<RouteProp<RouteParams, 'Reactions'>>().params;
  const message = useAppSelector(
    (state) => getChatMessage(state, id, messageId) ?? getThreadMessage(state, id, messageId),
  );
  const groups = toOldReactions(message?.reactions);
  return <ReactionGroups groups={groups.map((one) => ({ emojiUnicode: one.reaction, userIds: one.memberIds }))} />;
}
