import { createTimelines, type Timeline, type Timelines } from '@/core/store/timelines';
import type { ReactionEvent, TeamchatTimelineItem } from '@/model/teamChat';
import { toTeamchatUser } from '../logic/itemsUnderWay';
import { countReply, uncountReplies } from './countReply';

/** The loaded messages of a chat, or the replies of a thread. */
type TeamchatTimeline = Timeline<TeamchatTimelineItem>;
export type TeamchatTimelines = Timelines<TeamchatTimelineItem>;

const getEditTime = ({ editedAt }: TeamchatTimelineItem) => (editedAt ? Date.parse(editedAt) : 0);
/** Live events can arrive in another order than they were sent: an older text must not replace a newer one. */
export const isOutdated = (news: TeamchatTimelineItem, known: TeamchatTimelineItem) =>
  news.editedAt !== undefined && getEditTime(news) < getEditTime(known);

export const timelines = createTimelines<TeamchatTimelineItem>({
  getTime: ({ createdAt }) => Date.parse(createdAt),
  merge: (known, news) => (isOutdated(news, known) ? known : { ...known, ...news }),
});

/** An empty record also means that there are none. */
export const hasReplies = ({ replies }: Pick<TeamchatTimelineItem, 'replies'>) =>
  !!replies && Object.keys(replies).length > 0;

/** The change for a deleted message. One with replies stays as an empty item, since its thread still exists. */
export const toDeleted = (item: TeamchatTimelineItem) =>
  hasReplies(item) ? ({ type: 'DELETED_THREAD_PARENT' } as const) : null;

type Reacting = Pick<ReactionEvent, 'emojiUnicode' | 'operation'> & { user: Parameters<typeof toTeamchatUser>[0] };

/** Adds or removes a reaction. Each person counts once for each emoji, though the same event can arrive twice. */
export function react({ reactions = [] }: TeamchatTimelineItem, { emojiUnicode, operation, user }: Reacting) {
  const others = reactions.filter((one) => one.emojiUnicode !== emojiUnicode || one.user.id !== user?.id);
  if (operation === 'REMOVED') return { reactions: others };
  return {
    reactions: others.length < reactions.length ? reactions : [...others, { emojiUnicode, user: toTeamchatUser(user) }],
  };
}

export const removeItem = timelines.defineNews('deletion', toDeleted);
export const changeReaction = timelines.defineNews('reaction', react);
export const addReply = timelines.defineNews('reply', countReply);

/** Counts a deleted reply. A running load may have counted it already or not, so the number in its answer is taken. */
export function removeReply({ items }: TeamchatTimeline, parentId: string, replyId: string) {
  // The table has no replies. But if `sendThreadMessage` still runs, its answer must not count this one.
  timelines.remove(items, replyId);
  const parent = timelines.getTold(items, parentId);
  const facts = parent && uncountReplies(parent, [replyId]);
  if (facts) timelines.suppose(items, { ...parent, ...facts });
  else if (facts === null) timelines.forget(items, [parentId]);
}
