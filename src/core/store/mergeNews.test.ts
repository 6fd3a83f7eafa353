/*
 * Sends marked and unmarked actions to a small slice in the real store, and checks that
 * `mergeNews` keeps their order, spares the listeners and survives a reducer that throws. The
 * reads through `getWords` matter, since `getState` is what applies waiting actions.
 */
import { createSlice, type PayloadAction, prepareAutoBatched } from '@reduxjs/toolkit';
import { Logger } from '../helpers/Logger';
import { beforeDrawing } from './drawing';
import { reset } from './lifecycle';
import { root, store } from './store';

const probe = createSlice({
  name: 'probe',
  initialState: { words: [] as string[] },
  reducers: {
    tell: {
      prepare: prepareAutoBatched<string>(),
      reducer: (state, { payload }: PayloadAction<string>) => {
        if (payload === 'bad') throw new Error('No such word');
        state.words.push(payload);
      },
    },
    // Not marked for batching, so dispatching it first applies the `tell` actions that wait.
    say: ({ words }, { payload }: PayloadAction<string>) => ({ words: [...words, payload] }),
  },
});
const { tell, say } = probe.actions;
probe.injectInto(root);
const getWords = () => (store.getState() as unknown as { probe: { words: string[] } }).probe.words.join(' ');

// Jest awaits the returned promise, so `fulfilled` has already removed the words of the test
// before.
beforeEach(() => store.dispatch(reset()));

test('batched and other actions are applied in order, and `getState` includes all of them', async () => {
  let calls = 0;
  const unsubscribe = store.subscribe(() => {
    calls += 1;
  });
  for (const word of ['one', 'two']) store.dispatch(tell(word));
  store.dispatch(say('three'));
  expect(getWords()).toBe('one two three');

  calls = 0;
  // 45 actions stay below `MOST_AT_ONCE`, so they all wait until `getWords` reads the state. That
  // read must not call the listener, which hears of them once, by the next drawing.
  for (let count = 0; count < 45; count += 1) store.dispatch(tell(`${count}`));
  expect(getWords()).toMatch(/^one two three 0 1 .* 43 44$/);
  expect(calls).toBe(0);
  await new Promise<void>((resolve) => beforeDrawing(resolve));
  expect(calls).toBe(1);
  unsubscribe();
});

test('an action that throws an error does not affect the others', () => {
  const report = jest.spyOn(Logger, 'error').mockImplementation(() => {});
  // The joint change fails as a whole because of 'bad', and its draft is dropped. The three are
  // then applied singly, so 'before' is not added twice and only 'bad' is reported.
  for (const word of ['before', 'bad', 'after']) store.dispatch(tell(word));
  expect(getWords()).toMatch(/before after$/);
  expect(report).toHaveBeenCalledTimes(1);
  report.mockRestore();
});
