import { type Arrival, matchArrivals } from './matchArrivals';

const at = (second: number) => new Date(Date.UTC(2030, 0, 1, 12, 0, second)).toISOString();
const send = (id: string, text: string, pressed: number, ...files: string[]) => ({
  id,
  text,
  after: at(pressed),
  files: files.map((name) => ({ name })),
});
const entry = (id: string, text: string, second: number, ...fileNames: string[]): Arrival => ({
  id,
  text,
  at: at(second),
  fileNames,
});

test.each<[string, Parameters<typeof matchArrivals>[0], Arrival[], Record<string, string>]>([
  ['what is newer than the press has arrived', [send('a', 'Yes ', 1)], [entry('1', 'Yes', 2)], { a: '1' }],
  ['the same words from before are another message', [send('a', 'Yes', 1)], [entry('1', 'Yes', 1)], {}],
  ['one entry stands for one message', [send('a', 'Yes', 1), send('b', 'Yes', 1)], [entry('1', 'Yes', 2)], { a: '1' }],
  [
    'the first one sent is the first one there',
    [send('a', 'Yes', 1), send('b', 'Yes', 1)],
    [entry('2', 'Yes', 3), entry('1', 'Yes', 2)],
    { a: '1', b: '2' },
  ],
  [
    'nor does one that another message has become',
    [{ ...send('b', 'Yes', 1), claimed: ['1'] }],
    [entry('1', 'Yes', 2), entry('2', 'Yes', 3)],
    { b: '2' },
  ],
  ['files without words are known by name', [send('a', '', 1, 'x.png')], [entry('1', '', 2, 'x.png')], { a: '1' }],
  ['words with a file are not the file alone', [send('a', 'Yes', 1, 'x.png')], [entry('1', '', 2, 'x.png')], {}],
])('%s', (_, sendings, arrivals, found) => {
  expect(Object.fromEntries(matchArrivals(sendings, arrivals))).toEqual(found);
});
