/*
 * Checks that the Portuguese words find emoji by European and Brazilian terms alike, while the
 * names shown are the European ones.
 */
import { findEmoji, getEmojiName } from '@/model/emoji';
import { words } from './pt';

test.each([
  ['comboio', '🚆'],
  ['trem', '🚆'],
  ['obrigado', '🙏'],
])('the European and the Brazilian words find emoji: "%s" finds %s', (query, char) => {
  expect(findEmoji(query, words).map((entry) => entry.char)).toContain(char);
});

test('the names are European Portuguese', () => {
  expect(getEmojiName({ char: '📱' }, words)).toBe('telemóvel');
});
