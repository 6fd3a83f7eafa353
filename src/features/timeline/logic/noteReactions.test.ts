/*
 * Checks how one person's reaction to a note is added and removed, and which reactions are shown.
 * Cases are written as maps from emoji to user ids, and `toList` turns them into lists in the
 * order of their keys.
 */
import type { NoteReaction } from '@/model/timeline';
import { addReaction, getShownReactions, hasReacted, removeReaction } from './noteReactions';

/** The ids of the people who have chosen each emoji. */
type People = Record<string, string[]>;
const toList = (people: People): NoteReaction[] =>
  Object.entries(people).map(([emojiUnicode, userIds]) => ({ emojiUnicode, userIds, users: [] }));

// An emoji whose last person leaves keeps its place with no ids, so adding it again fills that
// place instead of appending a second entry.
test.each<[before: People, emoji: string, operation: string, after: People]>([
  [{}, '👍', 'add', { '👍': ['me'] }],
  [{ '🎉': ['a'] }, '👍', 'add', { '🎉': ['a'], '👍': ['me'] }],
  [{ '👍': ['a'], '🎉': ['b'] }, '👍', 'add', { '👍': ['a', 'me'], '🎉': ['b'] }],
  [{ '👍': ['a', 'me'], '🎉': ['me'] }, '👍', 'remove', { '👍': ['a'], '🎉': ['me'] }],
  [{ '👍': ['me'], '🎉': ['b'] }, '👍', 'remove', { '👍': [], '🎉': ['b'] }],
  [{ '👍': [], '🎉': ['b'] }, '👍', 'add', { '👍': ['me'], '🎉': ['b'] }],
])('the reactions %j: after %s (%s) they are %j', (before, emoji, operation, after) => {
  const list = toList(before);
  // Each removal starts with the reaction present and each addition without it, so the operation
  // also tells what `hasReacted` must return.
  expect(hasReacted(list, emoji, 'me')).toBe(operation === 'remove');
  expect((operation === 'add' ? addReaction : removeReaction)(list, emoji, 'me')).toEqual(toList(after));
});

test('a second reaction of the same person changes nothing, and emoji without people are not shown', () => {
  expect(addReaction(toList({ '👍': ['me'] }), '👍', 'me')).toEqual(toList({ '👍': ['me'] }));
  // 👍 comes first because its character code is lower than that of 😂.
  expect(getShownReactions(toList({ '😂': ['b'], '✅': [], '👍': ['a'] }))).toEqual(
    toList({ '👍': ['a'], '😂': ['b'] }),
  );
});
