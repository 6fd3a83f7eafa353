/*
 * Fills five slices and two stores outside of the state, then signs out or switches the workspace
 * and lists what still holds data. Each test looks twice, once while the thunk is running and once
 * after it has ended, because `endings.ts` clears different things at these two moments.
 */
import { createSlice, type PayloadAction } from '@reduxjs/toolkit';
import { createKeyedStore } from '../helpers/createKeyedStore';
import type { Span } from './endings';
import { logout, reset } from './lifecycle';
import { root, store } from './store';

const makeSlice = (name: string) =>
  createSlice({
    name,
    initialState: '',
    reducers: { note: (_, { payload }: PayloadAction<string>) => payload },
  });
/**
 * `endings.ts` names the first four of these slices in its rules. `inbox` has no rule there and
 * shows what happens to any other slice.
 */
const slices = ['account', 'chatsDraft', 'waves', 'unread', 'inbox'].map(makeSlice);
for (const slice of slices) slice.injectInto(root);

const spans: Span[] = ['session', 'workspace'];
const outside = Object.fromEntries(spans.map((span) => [span, createKeyedStore('', span)]));

const fill = () => {
  for (const slice of slices) store.dispatch(slice.actions.note('kept'));
  for (const span of spans) outside[span]?.set('a', 'kept');
};
/** The names of all slices and other stores that still hold data. */
const getKept = () => [
  ...Object.entries(store.getState()).flatMap(([name, value]) => (value ? name : [])),
  ...spans.filter((span) => outside[span]?.get('a')),
];

beforeEach(fill);

test('a sign-out clears most data when it begins, and the account when it ends', async () => {
  // The thunk dispatches `pending` before this call returns, so the next line sees the state
  // between the two steps.
  const signingOut = store.dispatch(logout());
  expect(getKept()).toEqual(['account', 'chatsDraft', 'waves']);
  await signingOut;
  expect(getKept()).toEqual(['chatsDraft', 'waves']);
});

test('a switch of the workspace clears its data at the end, but keeps typed texts and unread counts', async () => {
  const switching = store.dispatch(reset());
  expect(getKept()).toEqual(['account', 'chatsDraft', 'waves', 'unread', 'inbox', 'session', 'workspace']);
  // `reset` clears nothing until `fulfilled`, and then only the functions registered for
  // `workspace` are called, so `session` stays.
  await switching;
  expect(getKept()).toEqual(['chatsDraft', 'waves', 'unread', 'session']);
});
