/*
 * Checks which stored entries are recognised as messages still being sent. Each row gives the
 * sendings in the order of their sending, the entries and the expected pairs of ids, so a sending
 * that must stay unmatched is simply absent from the last object.
 */
import { type Arrival, matchArrivals } from './matchArrivals';

/**
 * Seconds after a fixed noon. Only their order matters: an entry at second 1 is not later than a
 * press at second 1 and does not match.
 */
const at = (second: number) => new Date(Date.UTC(2030, 0, 1, 12, 0, second)).toISOString();
/**
 * Takes the second at which Send was pressed. The files come last, so that most rows can omit
 * them.
 */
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

// Entries may be listed in any order, as the oldest free one is taken first: those of seconds 3
// and 2 go to "b" and "a". For files, the name "x" with its quotes is found as %22x%22 with a
// plain space, and "y" as %22y%22%202.png, where the space is encoded too.
test.each<[string, Parameters<typeof matchArrivals>[0], Arrival[], Record<string, string>]>([
  ['an entry newer than the press of Send is the message', [send('a', 'Yes ', 1)], [entry('1', 'Yes', 2)], { a: '1' }],
  ['an older entry with the same text is another message', [send('a', 'Yes', 1)], [entry('1', 'Yes', 1)], {}],
  [
    'one entry matches only one message',
    [send('a', 'Yes', 1), send('b', 'Yes', 1)],
    [entry('1', 'Yes', 2)],
    { a: '1' },
  ],
  [
    'the message sent first matches the oldest entry',
    [send('a', 'Yes', 1), send('b', 'Yes', 1)],
    [entry('2', 'Yes', 3), entry('1', 'Yes', 2)],
    { a: '1', b: '2' },
  ],
  [
    'an entry that belongs to another message does not match',
    [{ ...send('b', 'Yes', 1), claimed: ['1'] }],
    [entry('1', 'Yes', 2), entry('2', 'Yes', 3)],
    { b: '2' },
  ],
  [
    'a message without text matches by the names of its files',
    [send('a', '', 1, 'x.png')],
    [entry('1', '', 2, 'x.png')],
    { a: '1' },
  ],
  [
    'a file matches by its name as browsers and as phones encode it in an upload',
    [send('a', '', 1, '"x" 1.png'), send('b', '', 1, '"y" 2.png')],
    [entry('1', '', 2, '%22x%22 1.png'), entry('2', '', 3, '%22y%22%202.png')],
    { a: '1', b: '2' },
  ],
  [
    'a GIF matches any GIF, because the platform names it',
    [{ ...send('a', '', 1), files: [{ name: 'GIF', variant: 'giphy' }] }],
    [entry('1', '', 2, 'x.png'), entry('2', '', 3, 'animation.gif')],
    { a: '2' },
  ],
  [
    'a message with text does not match its file alone',
    [send('a', 'Yes', 1, 'x.png')],
    [entry('1', '', 2, 'x.png')],
    {},
  ],
  [
    'a file sent alone does not match an entry that also has a text',
    [send('a', '', 1, 'x.png')],
    [entry('1', 'Yes', 2, 'x.png')],
    {},
  ],
])('%s', (_, sendings, arrivals, found) => {
  expect(Object.fromEntries(matchArrivals(sendings, arrivals))).toEqual(found);
});
