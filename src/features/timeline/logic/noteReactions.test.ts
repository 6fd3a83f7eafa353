import type { NoteReaction } from '@/model/timeline';
import { addReaction, getShownReactions, hasReacted, removeReaction } from './noteReactions';

const toList = (text: string): NoteReaction[] =>
  text
    .split(' ')
    .filter(Boolean)
    .map((one) => {
      const [emojiUnicode = '', ids = ''] = one.split(':');
      return { emojiUnicode, userIds: ids.split(',').filter(Boolean), users: [] };
    });

test.each<[before: string, emoji: string, operation: string, after: string]>([
  ['', '👍', 'add', '👍:me'],
  ['🎉:a', '👍', 'add', '🎉:a 👍:me'],
  ['👍:a 🎉:b', '👍', 'add', '👍:a,me 🎉:b'],
  ['👍:a,me 🎉:me', '👍', 'remove', '👍:a 🎉:me'],
  ['👍:me 🎉:b', '👍', 'remove', '👍: 🎉:b'],
  ['👍: 🎉:b', '👍', 'add', '👍:me 🎉:b'],
])('a press makes of "%s" with %s: %s, "%s"', (before, emoji, operation, after) => {
  const list = toList(before);
  expect(hasReacted(list, emoji, 'me')).toBe(operation === 'remove');
  expect((operation === 'add' ? addReaction : removeReaction)(list, emoji, 'me')).toEqual(toList(after));
});

test('nobody counts twice, and what nobody has chosen does not show', () => {
  expect(addReaction(toList('👍:me'), '👍', 'me')).toEqual(toList('👍:me'));
  expect(getShownReactions(toList('😂:b ✅: 👍:a'))).toEqual(toList('👍:a 😂:b'));
});
