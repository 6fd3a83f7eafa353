/*
 * Runs two helpers on hand-written navigation states, so no navigator has to be mounted.
 */
import { getActiveRouteName, removeRouteFromState } from './navigationService';

const tabs = { index: 0, routes: [{ name: 'Home', state: { index: 0, routes: [{ name: 'Inbox' }] } }] };
const state = { index: 1, routes: [{ name: 'Main', state: tabs }, { name: 'Confirm' }] };

test('the focused screen is found in nested navigators', () => {
  expect(getActiveRouteName(state)).toBe('Confirm');
  expect(getActiveRouteName({ ...state, index: 0 })).toBe('Inbox');
});

test('a route is removed from nested navigators, and the focus changes only if it was on this route', () => {
  // Confirm was focused at index 1 and is gone, so the focus falls to index 0.
  expect(removeRouteFromState(state, 'Confirm')).toEqual({ index: 0, routes: [state.routes[0]] });
  const stack = { index: 1, routes: [{ name: 'Chat' }, { name: 'Sender' }, { name: 'Confirm' }] };
  // Sender is focused at index 1. Without Chat before it, Sender moves to index 0, and the index
  // must follow.
  expect(removeRouteFromState(stack, 'Chat')).toEqual({ index: 0, routes: stack.routes.slice(1) });
  const { index, routes } = removeRouteFromState(state, 'Inbox');
  expect([index, routes.length]).toEqual([1, 2]);
  expect(JSON.stringify(routes)).not.toContain('Inbox');
});
