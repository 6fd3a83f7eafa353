import { findEmoji } from './emoji';

const words = { '👍': 'pouce levé; bien', '👎': 'pouce baissé', '🚮': 'Symbol „Papierkorb“; weiß' };

test.each([
  ['pouce leve', ['👍']],
  ['POUCE', ['👍', '👎']],
  ['👍', ['👍']],
  ['👍🏽', ['👍']],
  ['levx', []],
  ['papierkorb weiss', ['🚮']],
])('a search for "%s" finds %j', (query, found) => {
  expect(findEmoji(query, words).map(({ char }) => char)).toEqual(found);
});
