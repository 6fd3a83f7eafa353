import type { NoteReaction, TimelineNote } from '@/model/timeline';

type Reactions = TimelineNote['reactions'];

export const hasReacted = (reactions: Reactions, emoji: string, userId: string) =>
  !!reactions?.some(({ emojiUnicode, userIds }) => emojiUnicode === emoji && userIds?.includes(userId));

export function addReaction(reactions: Reactions, emoji: string, userId: string): NoteReaction[] {
  const known = reactions ?? [];
  if (hasReacted(known, emoji, userId)) return known;
  const isKnown = known.some(({ emojiUnicode }) => emojiUnicode === emoji);
  if (!isKnown) return [...known, { emojiUnicode: emoji, userIds: [userId], users: [] }];
  return known.map((one) => (one.emojiUnicode === emoji ? { ...one, userIds: [...(one.userIds ?? []), userId] } : one));
}

/** Removes a reaction. The emoji itself stays in the list without users; `getShownReactions` leaves it out. */
export const removeReaction = (reactions: Reactions, emoji: string, userId: string): NoteReaction[] =>
  (reactions ?? []).map((one) =>
    one.emojiUnicode === emoji ? { ...one, userIds: (one.userIds ?? []).filter((id) => id !== userId) } : one,
  );

/** An emoji that at least one person has chosen. */
export type ShownReaction = NoteReaction & { userIds: string[] };
const isShown = (reaction: NoteReaction): reaction is ShownReaction => !!reaction.userIds?.length;

/** The reactions that somebody has chosen, sorted by emoji so that their order never changes. */
export const getShownReactions = (reactions?: Reactions): ShownReaction[] =>
  (reactions ?? []).filter(isShown).sort((a, b) => (a.emojiUnicode < b.emojiUnicode ? -1 : 1));
