import { findEmoji } from './emoji';

const words = { '👍': 'pouce levé; bien', '👎': 'pouce baissé' };

test.each([
  ['pouce leve', ['👍']],
  ['POUCE', ['👍', '👎']],
  ['👍', ['👍']],
  ['👍🏽', ['👍']],
  ['levx', []],
])('a search for "%s" finds %j', (query, found) => {
  expect(findEmoji(query, words).map(({ char }) => char)).toEqual(found);
});
