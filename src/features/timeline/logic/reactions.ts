import { BatchedOperation, type BatchedOperationValue } from '@/model/batchedOperation';
import type { MessageReaction } from '@/model/timeline';

/** Several reactions with the same emoji, joined to one. `users` are all who have chosen it. */
type CombinedReaction = MessageReaction & { users: string[] };

const CONTACT = 'CONTACT';
const isOfContact = ({ actor }: MessageReaction) => actor === CONTACT;

/**
 * Adds or removes a member's reaction. The company has only one reaction to a message: a new one replaces a
 * colleague's.
 */
export function getUpdatedReactions(
  reactions: readonly MessageReaction[],
  reaction: MessageReaction,
  operation: BatchedOperationValue = BatchedOperation.add,
): MessageReaction[] {
  if (operation === BatchedOperation.remove)
    return reactions.filter((one) => isOfContact(one) || one.emoji !== reaction.emoji);
  const place = reactions.findIndex((one) => !isOfContact(one));
  if (place < 0) return [...reactions, reaction];
  return [...reactions.slice(0, place), reaction, ...reactions.slice(place).filter(isOfContact)];
}

/** Groups reactions by emoji, in the order in which they were first chosen. In `users` the contact is `contactLabel`. */
export function toCombinedReactions(
  reactions: readonly MessageReaction[],
  contactLabel: string = CONTACT,
): CombinedReaction[] {
  const byEmoji = new Map<string, CombinedReaction>();
  for (const reaction of reactions) {
    const combined = byEmoji.get(reaction.emoji) ?? { ...reaction, users: [] };
    combined.users.push(isOfContact(reaction) ? contactLabel : (reaction.user?.id ?? ''));
    byEmoji.set(reaction.emoji, combined);
  }
  return [...byEmoji.values()];
}

/** Converts the reactions to a message into the type of those to a note, so that both are shown in the same way. */
export const toNoteReactions = (reactions: readonly MessageReaction[], contactLabel?: string) =>
  toCombinedReactions(reactions, contactLabel).map(({ emoji, users }) => ({ emojiUnicode: emoji, userIds: users }));
