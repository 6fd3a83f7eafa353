/*
 * Plays lists of actions through the reducer of `composers` and compares the state they leave with
 * the expected one, without a store or any request. Small helpers build the actions for typing,
 * sending, failing and loading or saving a draft, nearly all for one composer, `a`, and the user
 * `ada`. The order of the actions in a list is what a case is about: the same answer has another
 * effect before and after a message has returned. Tables hold the cases for messages, for platform
 * drafts and for subjects with answered messages; single tests follow for files, restarts and
 * changes of the user.
 */
import { logout } from '@/core/store/lifecycle';
import { restored } from '@/core/store/restored';
import type { LocalAttachment } from '@/model/files';
import type { TimelineMessage } from '@/model/timeline';
import { getPickedFiles, withFileAddresses } from '../logic/pickedFiles';
import type { Composer } from './composer';
import {
  cameraUsed,
  composerClosed,
  composerMoved,
  composers,
  contentDiscarded,
  draftLoaded,
  draftSaved,
  editBegun,
  filesUploaded,
  ownerChanged,
  sendingBegun,
  sendingFailed,
  sendingSucceeded,
  sendingUnsure,
  sentInOtherTab,
  write,
} from './composers';

/**
 * Without a `fileId` this is a picked file that has no upload yet; code that compares uploads then
 * falls back to its `id`.
 */
const file = (id: string, fileId?: string) =>
  ({ id, fileId, name: `${id}.png`, uri: `file:${id}`, type: 'image/png' }) as LocalAttachment;

type Action = Parameters<typeof composers.reducer>[1];
/**
 * The owner has to be the one that `ended` names, since an answer is matched to its user as well
 * as to its message. The reducer returns new states and leaves this one as it is, so the tests can
 * share it.
 */
const start = composers.reducer(undefined, ownerChanged('ada'));
const play = (...actions: Action[]) => actions.reduce(composers.reducer, start);
/**
 * Reduces the state to what the cases compare. Subject, answered message and stored draft are left
 * out, and so are texts put away for a user who is signed out. An expected `{}` means that the
 * composer itself is gone, not just that its text is empty.
 */
const show = ({ entities }: typeof start) =>
  Object.fromEntries(
    Object.values(entities).map(({ id, value, files = [], sending = [] }) => [
      id,
      { text: value, files: files.map((one) => one.id), sending: sending.map(({ text, status }) => [text, status]) },
    ]),
  );

/**
 * Without files the key is left out, and `write` keeps the files that are there: `type('')`
 * deletes only the text. With files, the given list replaces the old one.
 */
const type = (text: string, ...files: LocalAttachment[]) => write({ id: 'a', text, ...(files.length && { files }) });
const sending = {
  place: 'a',
  target: { type: 'MESSAGE', conversationId: 'a' } as const,
  workspaceId: 'w',
  at: 0,
  after: '',
  files: [],
  subject: '',
  replyTo: '',
};
/** The actions of typing a text, picking files and pressing Send. */
const press = (sendingId: string, text: string, ...files: LocalAttachment[]) => [
  type(text, ...files),
  sendingBegun({ ...sending, id: sendingId, text, files }),
];
/**
 * Its text never was in the composer, so `sendingBegun` leaves the contents alone and also keeps
 * returned messages in the list. Its id is 2 so that it can follow a `press('1', …)`.
 */
const template = sendingBegun({ ...sending, id: '2', text: 'Offer', template: {} as TimelineMessage });
/**
 * The owner stays `ada` even where another user has signed in by then, as with an answer that
 * comes late.
 */
const ended = (sendingId: string) => ({ sendingId, owner: 'ada' });
/**
 * The message becomes "refused": it cannot arrive any more, so its entry alone does not keep an
 * otherwise empty composer.
 */
const refuse = (id: string) => sendingFailed({ ...ended(id), isRefused: true });
/**
 * The message becomes "returned": its text is in the composer again, but a later
 * `sendingSucceeded` can still take it out.
 */
const giveUp = (id: string) => sendingFailed({ ...ended(id), isRefused: false });

const x = file('x');
// Each row has a name, the actions and what `show` must give. For the order of files: x, y and z
// are in two messages and the composer. When message 1 returns, no earlier one has, so x goes to
// the front: x, z. When message 2 returns, x belongs to an earlier returned message and is at
// index 0, so y is inserted at index 1: x, y, z. The entries in `sending` keep the text as it was
// sent, whatever becomes of it in the composer.
test.each<[string, Action[], ReturnType<typeof show>]>([
  ['a sent message leaves nothing in the composer', [...press('1', 'Hi', x), sendingSucceeded(ended('1'))], {}],
  [
    'a refused message returns with its files, before what was typed since',
    [...press('1', 'Hi', x), type('More', file('y')), refuse('1')],
    { a: { text: 'Hi\nMore', files: ['x', 'y'], sending: [['Hi', 'refused']] } },
  ],
  [
    'several refused messages return in the order in which they were written',
    [...press('1', 'One'), ...press('2', 'Two'), type('Three'), refuse('2'), refuse('1')],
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
    'so do their files',
    [...press('1', '', x), ...press('2', '', file('y')), type('', file('z')), refuse('1'), refuse('2')],
    {
      a: {
        text: '',
        files: ['x', 'y', 'z'],
        sending: [
          ['', 'refused'],
          ['', 'refused'],
        ],
      },
    },
  ],
  [
    'a refused message is not kept after the user has deleted it',
    [...press('1', 'Hi'), refuse('1'), type(''), composerClosed('a')],
    {},
  ],
  [
    'a text that continues a returned one stays whole when the next message returns',
    [...press('1', 'Hi'), ...press('2', 'Ada'), refuse('1'), type('High'), refuse('2')],
    {
      a: {
        text: 'Ada\nHigh',
        files: [],
        sending: [
          ['Hi', 'refused'],
          ['Ada', 'refused'],
        ],
      },
    },
  ],
  [
    'a returned message that has arrived after all is removed, and nothing else is',
    [...press('1', 'Hi', x), type('More'), sendingUnsure(ended('1')), giveUp('1'), sendingSucceeded(ended('1'))],
    { a: { text: 'More', files: [], sending: [] } },
  ],
  [
    'a returned message that has arrived after all is removed, also if the user has deleted the one before it',
    [
      ...[...press('1', 'Hi'), ...press('2', 'Ada'), refuse('1'), type('')],
      ...[sendingUnsure(ended('2')), giveUp('2'), sendingSucceeded(ended('2'))],
    ],
    {},
  ],
  [
    'the files of a returned message without text are removed too, whatever was typed since',
    [...press('1', '', x), giveUp('1'), type('More'), sendingSucceeded(ended('1'))],
    { a: { text: 'More', files: [], sending: [] } },
  ],
  [
    'a file that was sent in another browser tab is removed, whatever was typed here',
    [type('More', x), sentInOtherTab({ sendingId: '1', owner: 'ada', place: 'a', text: '', fileIds: ['x'] })],
    { a: { text: 'More', files: [], sending: [] } },
  ],
  [
    'the beginning of a text that another browser tab has continued and sent is removed',
    [type('Hi Ada'), sentInOtherTab({ sendingId: '1', owner: 'ada', place: 'a', text: 'Hi Ada, yes', fileIds: [] })],
    {},
  ],
  [
    'a text is removed that was sent in another browser tab with more lines, and so is its file, which has another id there',
    [
      type('More', file('here', 'x')),
      sentInOtherTab({ sendingId: '1', owner: 'ada', place: 'a', text: 'Hi\nMore', fileIds: ['there', 'x'] }),
    ],
    {},
  ],
  [
    'a returned message that has arrived is removed from between an earlier one and what was typed since',
    [...press('1', 'One'), ...press('2', 'Two'), type('More'), refuse('1'), giveUp('2'), sendingSucceeded(ended('2'))],
    { a: { text: 'One\nMore', files: [], sending: [['One', 'refused']] } },
  ],
  [
    'a returned message that has arrived is removed though a template was sent since',
    [...press('1', 'Hi'), giveUp('1'), template, sendingSucceeded(ended('2')), sendingSucceeded(ended('1'))],
    {},
  ],
  [
    'a line of a new text stays, though it equals a returned message that has arrived',
    [...press('1', 'Thanks'), giveUp('1'), type('Dear Ada\nThanks\nBob'), sendingSucceeded(ended('1'))],
    { a: { text: 'Dear Ada\nThanks\nBob', files: [], sending: [] } },
  ],
  [
    'a returned message stays if it was changed, though it has arrived',
    [...press('1', 'Hi'), giveUp('1'), type('Hi there'), sendingSucceeded(ended('1'))],
    { a: { text: 'Hi there', files: [], sending: [] } },
  ],
  [
    'text and messages being sent move to the real id of a new conversation',
    [...press('1', 'Hi'), type('More'), composerMoved({ from: 'a', to: 'b' })],
    { b: { text: 'More', files: [], sending: [['Hi', 'underWay']] } },
  ],
  ['a discarded text is gone', [type('Hi', x), contentDiscarded('a')], {}],
  [
    'a composer that has moved already, with an earlier first message, stays as it is',
    [type('Hi', x), composerMoved({ from: 'a', to: 'a' })],
    { a: { text: 'Hi', files: ['x'], sending: [] } },
  ],
  [
    'an unsaved change of an entry is kept for the next time, though the entry has another text by then',
    [editBegun({ id: 'a', text: 'Old' }), type('New'), composerClosed('a'), editBegun({ id: 'a', text: 'Other' })],
    { a: { text: 'New', files: [], sending: [] } },
  ],
  [
    'opening an entry without changing it keeps nothing',
    [editBegun({ id: 'a', text: 'Old' }), composerClosed('a'), editBegun({ id: 'a', text: 'Other' })],
    { a: { text: 'Other', files: [], sending: [] } },
  ],
  [
    'an entry is still being changed after all its text was deleted',
    [editBegun({ id: 'a', text: 'Old' }), type('')],
    { a: { text: '', files: [], sending: [] } },
  ],
])('%s', (_, actions, shown) => {
  expect(show(play(...actions))).toEqual(shown);
});

/**
 * No text means that the platform has no draft at all, which is not the same as a draft with an
 * empty text. The slot equals that of `saveDraft`, otherwise the saved draft would not count as
 * the known one.
 */
const loadDraft = (text?: string, ...files: LocalAttachment[]) =>
  draftLoaded({ id: 'a', slot: 'a', draft: text === undefined ? undefined : { id: 'd', text, files } });
const saveDraft = (text: string, ...files: LocalAttachment[]) =>
  draftSaved({ id: 'a', slot: 'a', draft: { id: 'd', text, fileIds: files.map(({ id }) => id) } });

/**
 * `saveDraft` names files by `id`, while `draftLoaded` notes their `fileId`. Both are equal here,
 * so that the two mean the same file.
 */
const [p, q] = [file('p', 'p'), file('q', 'q')];
// The draft known last decides what a difference means. With "Dear" typed and saved, an absent
// draft removes "Dear", but "Dear Ada" was changed here and stays. In the case of "Bye",
// `sendingSucceeded` sets `mayBeGone`, so the absent draft is put down to the message and the
// contents are not merged. Under another slot nothing is known, so both texts are kept.
test.each<[string, Action[], text: string, files: string[]]>([
  ['a draft from another device fills an empty composer', [loadDraft('Dear', p)], 'Dear', ['p']],
  ['a draft that was sent on another device is removed', [type('Dear', p), saveDraft('Dear', p), loadDraft()], '', []],
  [
    'a text that was changed here since is not removed with it',
    [type('Dear'), saveDraft('Dear'), type('Dear Ada'), loadDraft()],
    'Dear Ada',
    [],
  ],
  [
    'a text typed while a message was being sent stays, though its draft was deleted with the message',
    [...press('1', 'Dear'), type('Bye'), saveDraft('Bye'), sendingSucceeded(ended('1')), loadDraft()],
    'Bye',
    [],
  ],
  [
    'a draft stored under another key is added to the text and replaces none of it',
    [loadDraft('Hi'), draftLoaded({ id: 'a', slot: 'b', draft: { id: 'e', text: 'Dear Ada' } })],
    'Dear Ada\nHi',
    [],
  ],
  ['files of a draft are added though the text differs', [type('Dear Ada'), loadDraft('Dear', p)], 'Dear Ada', ['p']],
  [
    'a file removed here is not added again',
    [type('Dear', p, q), saveDraft('Dear', p, q), write({ id: 'a', files: [q] }), loadDraft('Dear', p, q)],
    'Dear',
    ['q'],
  ],
  [
    'a file removed on another device is removed here',
    [type('Dear', p, q), saveDraft('Dear', p, q), loadDraft('Dear', q)],
    'Dear',
    ['q'],
  ],
])('%s', (_, actions, text, files) => {
  // A composer left with nothing is removed from the state, so the defaults stand for an empty
  // one.
  const shown = show(play(...actions)).a;
  expect([shown?.text ?? '', shown?.files ?? []]).toEqual([text, files]);
});

// Otherwise the next message would go out with the old subject, as an answer to the old message.
const head = { subject: 'Offer', replyTo: 'm' };
const answer = write({ id: 'a', text: 'Dear', ...head });
// In the second case the message has emptied the composer before its draft loads. Text and files
// are empty before and after that merge, so `withDraft` returns no subject and no answered
// message. In the third, `head` is written after the return, because `press` sends the message
// without either.
test.each<[string, Action[]]>([
  ['was sent on another device', [answer, saveDraft('Dear'), loadDraft()]],
  [
    'was sent while its draft was being saved',
    [
      answer,
      ...press('1', 'Dear'),
      saveDraft('Dear'),
      draftLoaded({ id: 'a', slot: 'a', draft: { id: 'd', text: 'Dear', files: [], ...head } }),
      sendingSucceeded(ended('1')),
      draftSaved({ id: 'a', slot: 'a' }),
    ],
  ],
  [
    'had returned but has arrived',
    [...press('1', 'Dear'), giveUp('1'), write({ id: 'a', ...head }), sendingSucceeded(ended('1'))],
  ],
])('subject and answered message go with a text that %s', (_, actions) => {
  // A leftover subject, answered message or stored draft would keep the composer, so an empty
  // state proves that none of them is left.
  expect(play(...actions).entities).toEqual({});
});

test('after a restart files have the addresses of their copies, and one without a copy returns with the draft', () => {
  const { entities, ...left } = play(type('Dear', x, p, q), saveDraft('Dear', p, q));
  // There is no address for p, the file without a copy. It must not be taken for one that the user
  // has removed, or the draft could not bring it back.
  const a = withFileAddresses(entities.a as Composer, new Map(Object.entries({ x: 'file:new-x', q: 'file:new-q' })));
  // `restored` comes before the draft, as the merge has to work on the state after the restart.
  const state = [restored({}), loadDraft('Dear', { ...p, uri: 'https:p' }, q)].reduce(composers.reducer, {
    ...left,
    entities: { a },
  });
  // The draft brings q with its old address too, but the file that is already here wins and keeps
  // its new one.
  expect(state.entities.a?.files?.map(({ uri }) => uri)).toEqual(['https:p', 'file:new-x', 'file:new-q']);
});

test('a file that was picked twice has two uploads, so that no message names one file twice', () => {
  const uploads = ['1', '2'].map((fileId) => ({ id: 'x', fileId }));
  // An upload is taken off the list once a file has it. Otherwise both files would find the first
  // one and get "1".
  const { files } = play(type('', file('x'), file('x')), filesUploaded({ id: 'a', uploads })).entities.a as Composer;
  expect(files?.map(({ fileId }) => fileId)).toEqual(['1', '2']);
});

test('when one of two messages with the same photo turns out to have arrived, only its photo leaves the composer', () => {
  // The same picked photo has one `id` in both messages, and only the uploads differ.
  const messages = [...press('1', 'One', file('x', 'first')), ...press('2', 'Two', file('x', 'second'))];
  const { files } = play(...messages, giveUp('1'), giveUp('2'), sendingSucceeded(ended('2'))).entities.a as Composer;
  // The arrived message names its photo by upload, "second". Had it named "x", the first photo in
  // the composer would match and the wrong one would stay.
  expect(files?.map(({ fileId }) => fileId)).toEqual(['first']);
});

test('a photo can still be found after a restart if a first message was sent while the camera was open', () => {
  // `since` must not be 0, which `cameraUsed` would take for a closed camera. The composer has no
  // text: the open camera alone keeps it.
  const { b } = play(cameraUsed({ id: 'a', since: 1 }), composerMoved({ from: 'a', to: 'b' })).entities;
  expect(b?.camera).toBe(1);
});

test('the upload of a file that has returned to the composer is remembered there', () => {
  const uploaded = filesUploaded({ id: 'a', uploads: [{ id: 'x', fileId: '1' }] });
  // The refused message still lists x as well. `filesUploaded` passes over messages that are not
  // on their way, so the only upload goes to the file in the composer.
  expect(play(...press('1', 'Hi', x), refuse('1'), uploaded).entities.a?.files).toMatchObject([{ fileId: '1' }]);
});

test('a GIF, of which this device has no file, is not copied and stays after a restart', () => {
  const gif = { id: 'gif', variant: 'giphy' } as LocalAttachment;
  const composer = play(type('Dear', gif)).entities.a as Composer;
  expect(getPickedFiles([composer]).size).toBe(0);
  // The empty map has no address for it, which for a picked file would mean that its copy is lost.
  expect(withFileAddresses(composer, new Map()).files).toEqual([gif]);
});

test('a text is kept for the user who typed it, but its files are not', () => {
  // At the sign-out x is both in a message being sent and in the composer, so the files of both
  // must go.
  const left = play(...press('1', 'On its way', x), type('Ada types', x), logout.pending('', undefined));
  expect(show(left)).toEqual({});
  // The failure of Ada's message comes while Bob is writing in the same conversation. It has to
  // reach her texts that were put away and leave his alone.
  const withBob = [ownerChanged('bob'), type('Bob types'), giveUp('1')].reduce(composers.reducer, left);
  expect(show(withBob)).toEqual({ a: { text: 'Bob types', files: [], sending: [] } });
  const again = [logout.pending('', undefined), ownerChanged('ada')].reduce(composers.reducer, withBob);
  // The message had returned to Ada's composer while she was signed out, before the text she typed
  // after it.
  expect(show(again)).toEqual({
    a: { text: 'On its way\nAda types', files: [], sending: [['On its way', 'returned']] },
  });
});

test('a text that still arrives during a sign-out is not given to the next user, but one from before any sign-in is', () => {
  // "Late" is typed between two sign-outs, when nobody is signed in.
  const rest = [logout.pending('', undefined), type('Late'), logout.pending('', undefined), ownerChanged('bob')];
  expect(show(play(...rest))).toEqual({});
  // Unlike `start`, this state has had neither an owner nor a sign-out, so the text can only be
  // from before the first sign-in.
  const withoutOwner = composers.getInitialState();
  expect(show([type('Early'), ownerChanged('bob')].reduce(composers.reducer, withoutOwner)).a?.text).toBe('Early');
});

test('a message that was being sent when the app ended is unsure after the restart', () => {
  // The trip through JSON leaves only what can be stored as text; fields that are undefined are
  // lost.
  const stored = JSON.parse(JSON.stringify(play(...press('1', 'Hi'))));
  // The text does not return to the composer yet: it may have arrived, and sending it again could
  // send it twice.
  expect(show(composers.reducer(stored, restored({})))).toEqual({
    a: { text: '', files: [], sending: [['Hi', 'unsure']] },
  });
});

test('an object that an old version has stored instead of a text is dropped at the restart', () => {
  const stored = { ...start, ids: ['a'], entities: { a: { id: 'a', value: { content: 'Hi' } as unknown as string } } };
  // The composer itself stays, with an empty text: `restored` looks for empty composers only where
  // a camera was open.
  expect(show(composers.reducer(stored, restored({}))).a?.text).toBe('');
});
