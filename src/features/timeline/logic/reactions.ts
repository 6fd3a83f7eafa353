import { BatchedOperation, type BatchedOperationValue } from '@/model/batchedOperation';
import type { MessageReaction } from '@/model/timeline';

/** All reactions with one emoji: the first of them, with everybody who chose it. */
export type CombinedReaction = MessageReaction & { users: string[] };

const CONTACT = 'CONTACT';

/** The list after a member's reaction. The contact has one, and the business side one, whoever set it last. */
export function getUpdatedReactions(
  reactions: readonly MessageReaction[],
  reaction: MessageReaction,
  operation: BatchedOperationValue = BatchedOperation.add,
): MessageReaction[] {
  if (operation === BatchedOperation.remove)
    return reactions.filter(({ actor, emoji }) => actor === CONTACT || emoji !== reaction.emoji);
  const place = reactions.findIndex(({ actor }) => actor !== CONTACT);
  if (place < 0) return [...reactions, reaction];
  return reactions.flatMap((one, index) => (index === place ? reaction : one.actor === CONTACT ? one : []));
}

/** One element for each emoji, in order of first appearance. `contactLabel` stands for the contact among the users. */
export function toCombinedReactions(
  reactions: readonly MessageReaction[],
  contactLabel: string = CONTACT,
): CombinedReaction[] {
  const byEmoji = new Map<string, CombinedReaction>();
  for (const reaction of reactions) {
    const combined = byEmoji.get(reaction.emoji) ?? { ...reaction, users: [] };
    combined.users.push(reaction.actor === CONTACT ? contactLabel : (reaction.user?.id ?? ''));
    byEmoji.set(reaction.emoji, combined);
  }
  return [...byEmoji.values()];
}

/** As the sheet of reactions lists them. */
export const toNoteReactions = (reactions: readonly MessageReaction[], contactLabel?: string) =>
  toCombinedReactions(reactions, contactLabel).map(({ emoji, users }) => ({ emojiUnicode: emoji, userIds: users }));
