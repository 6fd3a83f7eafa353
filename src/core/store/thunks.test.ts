import { createSlice } from '@reduxjs/toolkit';
import { logout, reset } from './lifecycle';
import { createAppThunk, root, store } from './store';

const load = createAppThunk('probe/load', async (answer: Promise<string>, { dispatch }) => {
  const text = await answer;
  dispatch(probe.actions.note(text));
  return text;
});

const initialState = { loaded: '', failed: '', noted: '' };
const probe = createSlice({
  name: 'probe',
  initialState,
  reducers: {
    note: (state, { payload }: { payload: string }) => {
      state.noted = payload;
    },
  },
  extraReducers: (builder) => {
    builder.addCase(load.fulfilled, (state, { payload }) => {
      state.loaded = payload;
    });
    builder.addCase(load.rejected, (state, { payload }) => {
      state.failed = (payload as Error).message;
    });
  },
});
probe.injectInto(root);

const getProbe = () => (store.getState() as unknown as { probe: typeof initialState }).probe;

describe.each([
  ['logout', logout],
  ['reset', reset],
])('a thunk that was started before or during a %s', (_, end) => {
  test('gives its result to the caller but no longer changes the state', async () => {
    const answer = Promise.withResolvers<string>();
    const refusal = Promise.withResolvers<string>();
    const loading = store.dispatch(load(answer.promise));
    const failing = store.dispatch(load(refusal.promise));

    const ending = store.dispatch(end());
    const late = store.dispatch(load(answer.promise));
    await ending;
    answer.resolve('of another company');
    refusal.reject(new Error('of another company'));

    for (const one of [loading, late]) await expect(one.unwrap()).resolves.toBe('of another company');
    await expect(failing.unwrap()).rejects.toThrow('of another company');
    expect(getProbe()).toEqual(initialState);

    await store.dispatch(load(Promise.resolve('of this company')));
    expect(getProbe()).toEqual({ loaded: 'of this company', failed: '', noted: 'of this company' });
  });
});
