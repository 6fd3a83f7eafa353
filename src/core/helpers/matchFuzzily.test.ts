/*
 * Checks that all words of a text must be found, in the first or the last name and in either
 * order, before a person counts as a match.
 */
import { matchFuzzily } from './matchFuzzily';

const people = [
  { firstName: 'Carla', lastName: 'von der Heide' },
  { firstName: 'Lena', lastName: 'Vogt' },
  { firstName: 'Leon', lastName: 'Haase' },
];

it.each([
  ['lena vogt', ['Vogt']],
  ['Vogt, Lena', ['Vogt']],
  ['lena v', ['Vogt']],
  ['von der heide', ['von der Heide']],
  ['lena petersen', []],
])('finds a person by several words: %s', (text, found) => {
  const names = matchFuzzily(people, text, ['firstName', 'lastName'], 0.38).map(({ lastName }) => lastName);
  expect(names).toEqual(found);
});
