/*
 * Checks what is left when two browser tabs have changed the same stored composers. Real actions
 * run through the real reducer and give three states: a shared base, this tab's branch and the
 * branch of another tab. mergeComposers then applies what this tab has changed since the base to
 * the other branch. Most results are compared as each user would find them after signing in, so
 * texts put aside for someone who has signed out count too.
 */
import { logout } from '@/core/store/lifecycle';
import type { Beginning } from './composer';
import {
  composerClosed,
  composers,
  conversationBegun,
  ownerChanged,
  sendingBegun,
  sentInOtherTab,
  write,
} from './composers';
import { mergeComposers } from './mergeComposers';

type State = ReturnType<typeof composers.reducer>;
type Action = Parameters<typeof composers.reducer>[1];
/**
 * An initial value of `undefined` is still passed to the reducer, so the first action then starts
 * from its initial state.
 */
const play = (state: State | undefined, ...actions: Action[]) => actions.reduce(composers.reducer, state) as State;
const type = (id: string, text: string) => write({ id, text });
const signOut = logout.pending('', undefined);

/** What each user finds after the next sign-in. */
const show = (state: State) =>
  Object.fromEntries(
    ['ada', 'bob'].map((owner) => {
      // Each user signs in on the same given state, not one after the other, so looking up ada's
      // texts cannot change what bob gets.
      const { entities } = play(state, ownerChanged(owner));
      return [owner, Object.fromEntries(Object.values(entities).map(({ id, value }) => [id, value]))];
    }),
  );

const base = play(undefined, ownerChanged('ada'), type('a', 'Old'), type('b', 'Old'));
// Both lists of actions start from `base`. An id that is missing from the expected texts is gone,
// like b in the first case: emptied elsewhere and untouched here.
test.each<[string, here: Action[], elsewhere: Action[], expected: ReturnType<typeof show>]>([
  [
    'texts of different places are all kept, and a sent one stays away',
    [type('a', 'New'), type('c', 'Here')],
    [type('b', ''), type('d', 'There')],
    { ada: { a: 'New', c: 'Here', d: 'There' }, bob: {} },
  ],
  [
    'a text still typed here after another tab has signed in somebody else is not theirs',
    [type('a', 'New')],
    [signOut, ownerChanged('bob'), type('a', 'Bob types')],
    { ada: { a: 'New', b: 'Old' }, bob: { a: 'Bob types' } },
  ],
  [
    'a sign-out here keeps what was typed in another tab',
    [type('a', 'New'), signOut],
    [type('b', 'Newer')],
    { ada: { a: 'New', b: 'Newer' }, bob: {} },
  ],
])('%s', (_, here, elsewhere, expected) => {
  // The round trip through JSON gives copies, as a real store on the device would, so no stored
  // composer is the same object as one in `base`.
  const stored = JSON.parse(JSON.stringify(play(base, ...elsewhere)));
  expect(show(mergeComposers(play(base, ...here), base, stored))).toEqual(expected);
});

test('two tabs that write in the same conversation keep both texts, until one of them is sent', () => {
  // Each letter is stored by itself, and the other tab never shows what this one types.
  let [here, stored] = [base, play(base, type('a', 'Old\nThere'), type('c', 'There'))];
  const store = (action: Action) => {
    const next = play(here, action);
    // `here` is still the state before the action and serves as the base. If it were replaced
    // first, nothing would seem changed and the letter would be lost.
    stored = mergeComposers(next, here, stored);
    here = next;
    return show(stored).ada;
  };
  // Each letter is merged against the one before: "Here" has to replace "Her" in the stored text,
  // not be added to it.
  for (const text of ['H', 'He', 'Her', 'Here']) store(type('c', text));
  expect(store(type('a', 'Older'))).toEqual({ a: 'Older\nThere', b: 'Old', c: 'There\nHere' });
  // A tab opened now shows both texts. It keeps only the one that was not sent.
  const opened = play(stored, sentInOtherTab({ sendingId: '1', owner: 'ada', place: 'c', text: 'Here', fileIds: [] }));
  expect(show(opened).ada).toMatchObject({ c: 'There' });
  // Emptying the composer takes away only this tab's part: "There\nHere" becomes "There".
  expect(store(type('c', ''))).toEqual({ a: 'Older\nThere', b: 'Old', c: 'There' });
});

test('messages that two tabs are sending in the same conversation are both kept', () => {
  // The id is also the text. Two different ids are needed, because the merge recognises messages
  // by id.
  const send = (id: string) =>
    sendingBegun({
      id,
      place: 'a',
      target: { type: 'MESSAGE', conversationId: 'a' },
      workspaceId: 'w',
      at: 0,
      after: '',
      ...{ text: id, files: [], subject: '', replyTo: '' },
    });
  const merged = mergeComposers(play(base, send('Here')), base, play(base, send('There')));
  expect(merged.entities.a?.sending?.map(({ text }) => text)).toEqual(['There', 'Here']);
});

test('closing an empty new conversation does not take its subject from a text typed in another tab', () => {
  const beginning = { inboxId: 'sales' } as Beginning;
  const begun = play(base, conversationBegun({ id: 'new:1', beginning }), write({ id: 'new:1', subject: 'Offer' }));
  // A closed composer is missing from this tab's state, which counts as a removal of all its
  // fields, the subject included.
  const merged = mergeComposers(
    play(begun, composerClosed('new:1')),
    begun,
    play(begun, type('new:1', 'Dear Mr Smith')),
  );
  expect(merged.entities['new:1']).toMatchObject({ value: 'Dear Mr Smith', subject: 'Offer', beginning });
});
