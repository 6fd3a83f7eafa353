import type { TeamchatTimelineItem, ThreadReplies } from '@/model/teamChat';

// A message shows how many replies it has. One's own changes are told twice, by their answer and live, in any order, and
// live events can be late for a sum that the platform has already sent with the change in it.

/** The platform's sum, with the replies that it counts or leaves out since. Its next sum comes without them. */
type Sum = ThreadReplies & { since?: string | null; added?: string[]; removed?: string[] };

const NO_REPLIES: Sum = { latestReply: null, total: 0, unread: 0, participants: [] };

const isUntil = (time: string, latest?: string | null) => !!latest && Date.parse(time) <= Date.parse(latest);

export type Reply = Pick<TeamchatTimelineItem, 'id' | 'createdAt' | 'createdByUser'> & {
  /** The signed-in user has written it. */
  isSelf: boolean;
};

export function countReply(
  { replies }: Pick<TeamchatTimelineItem, 'replies'>,
  { id, createdAt, createdByUser, isSelf }: Reply,
): { replies: Sum | null } {
  const sum: Sum = replies ?? NO_REPLIES;
  const { since = sum.latestReply, added = [], removed = [], participants } = sum;
  if (added.includes(id) || removed.includes(id) || isUntil(createdAt, since)) return { replies: replies ?? null };
  const isKnown = participants.some((one) => one.id === createdByUser.id);
  return {
    replies: {
      since,
      removed,
      added: [...added, id],
      total: sum.total + 1,
      unread: sum.unread + Number(!isSelf),
      latestReply: isUntil(createdAt, sum.latestReply) ? sum.latestReply : createdAt,
      participants: isKnown ? participants : [...participants, createdByUser],
    },
  };
}

/** Null: nothing is left, for the message itself was deleted before. */
export function uncountReplies(
  { type, replies }: Pick<TeamchatTimelineItem, 'type' | 'replies'>,
  ids: readonly string[],
): { replies: Sum | null } | null {
  if (!replies) return { replies: null };
  const { since = replies.latestReply, removed = [], ...sum }: Sum = replies;
  const gone = ids.filter((id) => !removed.includes(id));
  const total = Math.max(0, sum.total - gone.length);
  if (total > 0)
    return { replies: { ...sum, since, removed: [...removed, ...gone], total, unread: Math.min(sum.unread, total) } };
  return type === 'DELETED_THREAD_PARENT' ? null : { replies: null };
}
