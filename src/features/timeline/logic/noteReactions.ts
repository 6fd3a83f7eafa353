import type { NoteReaction } from '@/model/timeline';

type Reactions = readonly NoteReaction[];

export const hasReacted = (reactions: Reactions = [], emoji: string, userId: string) =>
  reactions.some(({ emojiUnicode, userIds }) => emojiUnicode === emoji && userIds?.includes(userId));

export function addReaction(reactions: Reactions = [], emoji: string, userId: string): NoteReaction[] {
  if (hasReacted(reactions, emoji, userId)) return [...reactions];
  const isKnown = reactions.some(({ emojiUnicode }) => emojiUnicode === emoji);
  if (!isKnown) return [...reactions, { emojiUnicode: emoji, userIds: [userId], users: [] }];
  return reactions.map((one) =>
    one.emojiUnicode === emoji ? { ...one, userIds: [...(one.userIds ?? []), userId] } : one,
  );
}

/** An emoji that nobody has chosen any more keeps its place, in case it comes back. */
export const removeReaction = (reactions: Reactions = [], emoji: string, userId: string): NoteReaction[] =>
  reactions.map((one) =>
    one.emojiUnicode === emoji ? { ...one, userIds: (one.userIds ?? []).filter((id) => id !== userId) } : one,
  );

/** Those that somebody has chosen, in an order that does not change with the next one. */
export const getShownReactions = (reactions?: Reactions | null): NoteReaction[] =>
  (reactions ?? [])
    .filter(({ userIds }) => userIds?.length > 0)
    .sort((a, b) => (a.emojiUnicode < b.emojiUnicode ? -1 : 1));
