import { createTimelines, type Timeline, type Timelines } from '@/core/store/timelines';
import type { ReactionEvent, TeamchatTimelineItem } from '@/model/teamChat';
import { toTeamchatUser } from '../logic/unsentItem';
import { countReply, uncountReplies } from './countReply';

/** What is loaded of a chat, or of a thread by the message that is answered. */
export type TeamchatTimeline = Timeline<TeamchatTimelineItem>;
export type TeamchatTimelines = Timelines<TeamchatTimelineItem>;

export const timelines = createTimelines<TeamchatTimelineItem>({ getTime: ({ createdAt }) => Date.parse(createdAt) });

const hasReplies = ({ replies }: TeamchatTimelineItem) => !!replies && Object.keys(replies).length > 0;

/** A message whose thread goes on stays as the thread's beginning. */
export const toDeleted = (item: TeamchatTimelineItem) =>
  hasReplies(item) ? ({ type: 'DELETED_THREAD_PARENT' } as const) : null;

type Reacting = Pick<ReactionEvent, 'emojiUnicode' | 'operation'> & { user: Parameters<typeof toTeamchatUser>[0] };

/** Once for each person and emoji, however often it is told. */
export function react({ reactions = [] }: TeamchatTimelineItem, { emojiUnicode, operation, user }: Reacting) {
  const others = reactions.filter((one) => one.emojiUnicode !== emojiUnicode || one.user.id !== user?.id);
  if (operation === 'REMOVED') return { reactions: others };
  return {
    reactions: others.length < reactions.length ? reactions : [...others, { emojiUnicode, user: toTeamchatUser(user) }],
  };
}

export const hearDeletion = timelines.defineNews('deletion', toDeleted);
export const hearReaction = timelines.defineNews('reaction', react);
export const hearReply = timelines.defineNews('reply', countReply);

/** Whether a load under way knows of the deletion nobody can tell: its sum holds. */
export function hearReplyDeletion({ items }: TeamchatTimeline, parentId: string, replyId: string) {
  const parent = timelines.getTold(items, parentId);
  const facts = parent && uncountReplies(parent, [replyId]);
  if (facts) timelines.suppose(items, { ...parent, ...facts });
}
