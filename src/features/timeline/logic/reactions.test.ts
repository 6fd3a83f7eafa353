/*
 * Checks how a member's reaction is merged into those of a message, and how reactions are grouped
 * for display. The contact's reaction stays untouched throughout, while the members share a single
 * one.
 */
import type { MessageReaction } from '@/model/timeline';
import { getUpdatedReactions, toCombinedReactions, toNoteReactions } from './reactions';

const contact = (emoji: string): MessageReaction => ({ actor: 'CONTACT', emoji });
const member = (emoji: string, id = 'me') => ({ actor: 'USER', emoji, user: { id } }) as MessageReaction;

// A new reaction takes the place of the member reaction it replaces, so 😂 stays before ❤️. Removal
// goes by emoji: taking back 👍 leaves the 😂 that a colleague has set since.
test.each<[string, MessageReaction[], MessageReaction, 'ADD' | 'REMOVE', MessageReaction[]]>([
  ['the first one', [], member('👍'), 'ADD', [member('👍')]],
  ['beside the contact’s', [contact('❤️')], member('👍'), 'ADD', [contact('❤️'), member('👍')]],
  ['another one of the same member', [member('👍')], member('😂'), 'ADD', [member('😂')]],
  ['in place of a colleague’s', [member('👍', 'ada'), contact('❤️')], member('😂'), 'ADD', [member('😂'), contact('❤️')]],
  ['taken back', [contact('❤️'), member('👍')], member('👍'), 'REMOVE', [contact('❤️')]],
  [
    'taken back after a colleague has replaced it',
    [member('😂', 'ada')],
    member('👍'),
    'REMOVE',
    [member('😂', 'ada')],
  ],
  ['taken back where only the contact has reacted', [contact('👍')], member('👍'), 'REMOVE', [contact('👍')]],
])('a reaction is merged: %s', (_, before, reaction, operation, after) => {
  expect(getUpdatedReactions(before, reaction, operation)).toEqual(after);
});

test('reactions are grouped by emoji, with everybody who chose it', () => {
  const reactions = [contact('❤️'), member('👍'), member('❤️', 'ada')];
  // A group keeps the fields of its first reaction, so ❤️ has the contact as its actor although
  // ada chose it too.
  expect(toCombinedReactions(reactions)).toEqual([
    { ...contact('❤️'), users: ['CONTACT', 'ada'] },
    { ...member('👍'), users: ['me'] },
  ]);
  // The label "eve" stands in for the contact among the user ids.
  expect(toNoteReactions(reactions, 'eve')[0]).toEqual({ emojiUnicode: '❤️', userIds: ['eve', 'ada'] });
});
