import { type RouteProp, useRoute } from '@react-navigation/native';
import type { RouteParams } from '@/core/navigation/types';
import { useAppSelector } from '@/core/store/store';
import type { TimelineObject } from '@/model/timeline';
import { ReactionGroups } from '../components/reactions/ReactionGroups';
import { getShownReactions } from '../logic/noteReactions';
import { toNoteReactions } from '../logic/reactions';
import { getChatMessage } from '../state/selectors';

function getGroups(entry: TimelineObject | undefined, contactId?: string) {
  if (!entry) return [];
  if (entry.timelineType === 'NOTE') return getShownReactions(entry.reactions);
  return 'reactions' in entry ? toNoteReactions(entry.reactions ?? [], contactId) : [];
}

/** Shows who has reacted to a message or a note. */
export default function ReactionsSheet() {
  const { id, messageId, contactId } = useRoute<RouteProp<RouteParams, 'Reactions'>>().params;
  const entry = useAppSelector((state) => getChatMessage(state, id, messageId));
  return <ReactionGroups groups={getGroups(entry, contactId)} />;
}
