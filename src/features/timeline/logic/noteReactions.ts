import type { NoteReaction } from '@/model/timeline';

type Reactions = readonly NoteReaction[];

const hasReacted = ({ userIds }: NoteReaction, userId: string) => userIds?.includes(userId) ?? false;

export function addReaction(reactions: Reactions = [], emoji: string, userId: string): NoteReaction[] {
  const isKnown = reactions.some(({ emojiUnicode }) => emojiUnicode === emoji);
  if (!isKnown) return [...reactions, { emojiUnicode: emoji, userIds: [userId], users: [] }];
  return reactions.map((one) =>
    one.emojiUnicode === emoji && !hasReacted(one, userId)
      ? { ...one, userIds: [...(one.userIds ?? []), userId] }
      : one,
  );
}

/** An emoji that nobody has chosen any more keeps its place, in case it comes back. */
export const removeReaction = (reactions: Reactions = [], emoji: string, userId: string): NoteReaction[] =>
  reactions.map((one) =>
    one.emojiUnicode === emoji ? { ...one, userIds: (one.userIds ?? []).filter((id) => id !== userId) } : one,
  );

/** What a press on an emoji makes of them. */
export function toggleReaction(reactions: Reactions = [], emoji: string, userId: string) {
  const isOwn = reactions.some((one) => one.emojiUnicode === emoji && hasReacted(one, userId));
  return isOwn
    ? { operation: 'remove' as const, reactions: removeReaction(reactions, emoji, userId) }
    : { operation: 'add' as const, reactions: addReaction(reactions, emoji, userId) };
}

/** Those that somebody has chosen, in an order that does not change with the next one. */
export const getShownReactions = (reactions?: Reactions | null): NoteReaction[] =>
  (reactions ?? [])
    .filter(({ userIds }) => userIds?.length > 0)
    .sort((a, b) => (a.emojiUnicode < b.emojiUnicode ? -1 : 1));
