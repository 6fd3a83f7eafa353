import type { TeamchatTimelineItem, ThreadReplies } from '@/model/teamChat';

// Counts the replies of a message without a new request. Each reply must count once, though the app learns of it several
// times: own replies from the answer and from a live event, and any reply from a load that already counts it.

/**
 * The platform's count, changed by replies since. `since` is the time of the newest reply that the platform has counted;
 * `added` and `removed` are the ids counted here. The platform's next count replaces all of this.
 */
type Sum = ThreadReplies & { since?: string | null; added?: string[]; removed?: string[] };

const NO_REPLIES: Sum = { latestReply: null, total: 0, participants: [] };

const isUntil = (time: string, latest?: string | null) => !!latest && Date.parse(time) <= Date.parse(latest);

type Reply = Pick<TeamchatTimelineItem, 'id' | 'createdAt' | 'createdByUser'>;

/** Counts a new reply, unless it is part of the count already. */
export function countReply(
  { replies }: Pick<TeamchatTimelineItem, 'replies'>,
  { id, createdAt, createdByUser }: Reply,
): { replies: Sum | null } {
  // An empty record also means that there are none.
  const sum: Sum = { ...NO_REPLIES, ...replies };
  const { since = sum.latestReply, added = [], removed = [], participants } = sum;
  if (added.includes(id) || removed.includes(id) || isUntil(createdAt, since)) return { replies: replies ?? null };
  const isKnown = !createdByUser || participants.some((one) => one.id === createdByUser.id);
  return {
    replies: {
      since,
      removed,
      added: [...added, id],
      total: sum.total + 1,
      latestReply: isUntil(createdAt, sum.latestReply) ? sum.latestReply : createdAt,
      participants: isKnown ? participants : [...participants, createdByUser],
    },
  };
}

/**
 * Counts deleted replies. Returns `null` if the message has to be removed: it was deleted earlier, and has lost its last
 * reply now.
 */
export function uncountReplies(
  { type, replies }: Pick<TeamchatTimelineItem, 'type' | 'replies'>,
  ids: readonly string[],
): { replies: Sum | null } | null {
  if (!replies) return { replies: null };
  const { since = replies.latestReply, removed = [], ...sum }: Sum = replies;
  const gone = ids.filter((id) => !removed.includes(id));
  const total = Math.max(0, sum.total - gone.length);
  if (total > 0) return { replies: { ...sum, since, removed: [...removed, ...gone], total } };
  return type === 'DELETED_THREAD_PARENT' ? null : { replies: null };
}
