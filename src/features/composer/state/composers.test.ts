import { logout } from '@/core/store/lifecycle';
import { restored } from '@/core/store/restored';
import type { LocalAttachment } from '@/model/files';
import { withAddresses } from '../logic/pickedFiles';
import {
  type Composer,
  changeBegun,
  closed,
  composers,
  discarded,
  givenBack,
  leftUnsure,
  moved,
  personKnown,
  platformTold,
  platformTook,
  sent,
  taken,
  write,
} from './composers';

const file = (id: string, fileId?: string) =>
  ({ id, fileId, name: `${id}.png`, uri: `file:${id}`, type: 'image/png' }) as LocalAttachment;

type Action = Parameters<typeof composers.reducer>[1];
const start = composers.reducer(undefined, personKnown('ada'));
const play = (...actions: Action[]) => actions.reduce(composers.reducer, start);
const show = ({ entities }: typeof start) =>
  Object.fromEntries(
    Object.values(entities).map(({ id, value, files = [], sending = [] }) => [
      id,
      { text: value, files: files.map((one) => one.id), sending: sending.map(({ text, status }) => [text, status]) },
    ]),
  );

const type = (text: string, ...files: LocalAttachment[]) => write({ id: 'a', text, ...(files.length && { files }) });
/** Presses Send with this text, and perhaps files, in the composer. */
const press = (sendingId: string, at: number, text: string, ...files: LocalAttachment[]) => [
  type(text, ...files),
  taken({
    place: 'a',
    id: sendingId,
    target: { type: 'MESSAGE', conversationId: 'a' },
    workspaceId: 'w',
    at,
    after: '',
    text,
    files,
    subject: '',
    replyTo: '',
  }),
];
const late = (sendingId: string, owner = 'ada') => ({ sendingId, owner });
const refuse = (id: string) => givenBack({ ...late(id), isRefused: true });
const giveUp = (id: string) => givenBack({ ...late(id), isRefused: false });

const x = file('x');
test.each<[string, Action[], ReturnType<typeof show>]>([
  ['a sent message is nowhere in the composer', [...press('1', 1, 'Hi', x), sent(late('1'))], {}],
  [
    'a refused one is back before what was typed since, with its files',
    [...press('1', 1, 'Hi', x), type('More', file('y')), refuse('1')],
    { a: { text: 'Hi\nMore', files: ['x', 'y'], sending: [['Hi', 'refused']] } },
  ],
  [
    'several stand in the order in which they were written',
    [...press('1', 1, 'One'), ...press('2', 2, 'Two'), type('Three'), refuse('2'), refuse('1')],
    {
      a: {
        text: 'One\nTwo\nThree',
        files: [],
        sending: [
          ['One', 'refused'],
          ['Two', 'refused'],
        ],
      },
    },
  ],
  [
    'one that arrives after it was given back leaves the composer, and nothing else does',
    [...press('1', 1, 'Hi', x), type('More'), leftUnsure(late('1')), giveUp('1'), sent(late('1'))],
    { a: { text: 'More', files: [], sending: [] } },
  ],
  [
    'unless it was changed there',
    [...press('1', 1, 'Hi'), giveUp('1'), type('Hi there'), sent(late('1'))],
    { a: { text: 'Hi there', files: [], sending: [] } },
  ],
  [
    'a new conversation takes all of it along to its own id',
    [...press('1', 1, 'Hi'), type('More'), moved({ from: 'a', to: 'b' })],
    { b: { text: 'More', files: [], sending: [['Hi', 'underWay']] } },
  ],
  ['what somebody throws away is gone', [type('Hi', x), discarded('a')], {}],
  [
    'what was made of an entry waits until it is changed again, also when that has another text by now',
    [changeBegun({ id: 'a', text: 'Old' }), type('New'), closed('a'), changeBegun({ id: 'a', text: 'Other' })],
    { a: { text: 'New', files: [], sending: [] } },
  ],
  [
    'a change that was not made leaves nothing',
    [changeBegun({ id: 'a', text: 'Old' }), closed('a'), changeBegun({ id: 'a', text: 'Other' })],
    { a: { text: 'Other', files: [], sending: [] } },
  ],
  [
    'whoever has deleted every word goes on changing the entry',
    [changeBegun({ id: 'a', text: 'Old' }), type('')],
    { a: { text: '', files: [], sending: [] } },
  ],
])('%s', (_, actions, shown) => {
  expect(show(play(...actions))).toEqual(shown);
});

const told = (text?: string, ...files: LocalAttachment[]) =>
  platformTold({ id: 'a', slot: 'a', draft: text === undefined ? undefined : { id: 'd', text, files } });
const took = (text: string, ...files: LocalAttachment[]) =>
  platformTook({ id: 'a', slot: 'a', draft: { id: 'd', text, fileIds: files.map(({ id }) => id) } });

const [p, q] = [file('p', 'p'), file('q', 'q')];
test.each<[string, Action[], text: string, files: string[]]>([
  ['a draft from elsewhere comes into an empty composer', [told('Dear', p)], 'Dear', ['p']],
  ['one that was sent elsewhere leaves it', [type('Dear', p), took('Dear', p), told()], '', []],
  ['not what was typed here since', [type('Dear'), took('Dear'), type('Dear Ada'), told()], 'Dear Ada', []],
  ['files of a draft come though the text differs', [type('Dear Ada'), told('Dear', p)], 'Dear Ada', ['p']],
  [
    'one taken out here stays out',
    [type('Dear', p, q), took('Dear', p, q), write({ id: 'a', files: [q] }), told('Dear', p, q)],
    'Dear',
    ['q'],
  ],
  ['one taken out elsewhere goes', [type('Dear', p, q), took('Dear', p, q), told('Dear', q)], 'Dear', ['q']],
])('%s', (_, actions, text, files) => {
  const shown = show(play(...actions)).a;
  expect([shown?.text ?? '', shown?.files ?? []]).toEqual([text, files]);
});

test('after a restart files are where their copies are, and one without a copy comes back with its draft', () => {
  const { entities, ...left } = play(type('Dear', x, p, q), took('Dear', p, q));
  const a = withAddresses(entities.a as Composer, new Map(Object.entries({ x: 'file:new-x', q: 'file:new-q' })));
  const state = [restored({}), told('Dear', { ...p, uri: 'https:p' }, q)].reduce(composers.reducer, {
    ...left,
    entities: { a },
  });
  expect(state.entities.a?.files?.map(({ uri }) => uri)).toEqual(['https:p', 'file:new-x', 'file:new-q']);
});

test('a text waits for the person who typed it, and its file does not', () => {
  const left = play(...press('1', 1, 'On its way', x), type('Ada types', x), logout.pending('', undefined));
  expect(show(left)).toEqual({});
  const withBob = [personKnown('bob'), type('Bob types'), giveUp('1')].reduce(composers.reducer, left);
  expect(show(withBob)).toEqual({ a: { text: 'Bob types', files: [], sending: [] } });
  const again = [logout.pending('', undefined), personKnown('ada')].reduce(composers.reducer, withBob);
  expect(show(again)).toEqual({
    a: { text: 'On its way\nAda types', files: [], sending: [['On its way', 'returned']] },
  });
});

test('nobody knows how a message has ended whose app was closed', () => {
  const stored = JSON.parse(JSON.stringify(play(...press('1', 1, 'Hi'))));
  expect(show(composers.reducer(stored, restored({})))).toEqual({
    a: { text: '', files: [], sending: [['Hi', 'unsure']] },
  });
});
