import type { TeamchatTimelineItem, TeamchatUser, ThreadReplies } from '@/model/teamChat';
import { markChanged, type TeamchatTimeline } from './timelines';

// The sum of replies that a message shows. One's own changes are told twice, by their answer and live, in any order;
// live events can be doubled, or late for a sum that the platform has already sent with the change in it.

const NO_REPLIES: ThreadReplies = { latestReply: null, total: 0, unread: 0, participants: [] };

function provideCounted({ counted, items }: TeamchatTimeline, parentId: string) {
  const latest = items.entities[parentId]?.replies?.latestReply;
  counted[parentId] ??= { since: Date.parse(latest ?? '') || 0, added: [], removed: [] };
  return counted[parentId];
}

type Reply = Pick<TeamchatTimelineItem, 'id' | 'createdAt'>;

export function countReply(
  timeline: TeamchatTimeline | undefined,
  { parentId, reply, author, isUnread }: { parentId: string; reply: Reply; author: TeamchatUser; isUnread: boolean },
) {
  const parent = timeline?.items.entities[parentId];
  if (!timeline || !parent) return;
  const { since, added, removed } = provideCounted(timeline, parentId);
  if (added.includes(reply.id) || removed.includes(reply.id) || Date.parse(reply.createdAt) <= since) return;

  added.push(reply.id);
  markChanged(timeline, parentId);
  const sum = parent.replies ?? NO_REPLIES;
  const isKnown = sum.participants.some(({ id }) => id === author.id);
  parent.replies = {
    total: sum.total + 1,
    unread: sum.unread + Number(isUnread),
    latestReply: new Date().toISOString(),
    participants: isKnown ? sum.participants : [...sum.participants, author],
  };
}

/** Answers the parent when that was its last reply. */
export function uncountReplies(timeline: TeamchatTimeline | undefined, parentId: string, ids: readonly string[]) {
  const parent = timeline?.items.entities[parentId];
  if (!timeline || !parent?.replies) return;
  const { removed } = provideCounted(timeline, parentId);
  const gone = ids.filter((id) => !removed.includes(id));
  removed.push(...gone);
  markChanged(timeline, parentId);
  const total = Math.max(0, parent.replies.total - gone.length);
  parent.replies = total ? { ...parent.replies, total, unread: Math.min(parent.replies.unread, total) } : null;
  return total ? undefined : parent;
}
