/*
 * Checks which items `fuzzySearch` finds and how `searchTree` arranges them below their folders.
 * Searches such as "lena vogt" span two fields, so they need the loaded matcher: the fallback
 * looks for the whole text within one field.
 */
import { fuzzySearch, searchTree } from './fuzzySearch';

const people = [
  { firstName: 'Carla', lastName: 'von der Heide' },
  { firstName: 'Lena', lastName: 'Vogt' },
  { firstName: 'Leon', lastName: 'Haase' },
];

test.each([
  ['lena vogt', ['Vogt']],
  ['Vogt, Lena', ['Vogt']],
  ['lena v', ['Vogt']],
  ['von der heide', ['von der Heide']],
  ['lena petersen', []],
  ['c ', ['von der Heide']],
])('a search for "%s" finds the people %j', (text, found) => {
  const names = fuzzySearch(people, text, ['firstName', 'lastName']).map(({ lastName }) => lastName);
  expect(names).toEqual(found);
});

// Only the long title contains "callback" as written. It comes second because exact finds are
// appended after those of the matcher.
test('finds the last word of a long title', () => {
  const titles = [{ title: 'Appointments for new customers who have asked for a callback' }, { title: 'Call back' }];
  expect(fuzzySearch(titles, 'callback', ['title'])).toEqual([...titles].reverse());
});

test('a found row stands below its own folder, even if a row of another folder is the next best match', () => {
  const rows = [
    { id: 'sales', name: 'Sales' },
    { id: 'late', name: 'Invoice late', parentId: 'sales' },
    { id: 'invoice', name: 'Invoice', parentId: 'sales' },
    { id: 'service', name: 'Service' },
    { id: 'invoices', name: 'Invoices', parentId: 'service' },
  ];
  // The best match, `invoice`, places `sales` first. `late` joins it there, although `invoices`
  // may match better.
  const found = searchTree(rows, 'invoice', 'name').map(({ id }) => id);
  expect(found).toEqual(['sales', 'invoice', 'late', 'service', 'invoices']);
});

test('folders that match stay above their contents, even if a row in a folder inside them is the best match', () => {
  const rows = [
    { id: 'archive', name: 'Archive' },
    { id: 'old', name: 'Old invoices', parentId: 'archive' },
    { id: 'may', name: 'May', parentId: 'old' },
    { id: 'invoice', name: 'Invoice', parentId: 'may' },
  ];
  // Placing `invoice` first climbs through `may` and `old` to `archive`, so each folder is placed
  // before its contents.
  const found = searchTree(rows, 'invoice', 'name').map(({ id }) => id);
  expect(found).toEqual(['archive', 'old', 'may', 'invoice']);
});
