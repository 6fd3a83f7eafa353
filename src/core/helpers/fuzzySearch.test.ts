import { fuzzySearch } from './fuzzySearch';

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
  ['c ', ['von der Heide']],
])('finds a person by "%s"', (text, found) => {
  const names = fuzzySearch(people, text, ['firstName', 'lastName']).map(({ lastName }) => lastName);
  expect(names).toEqual(found);
});
