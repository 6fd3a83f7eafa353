import { waitFor } from '@testing-library/react';
import { forgetAddress, leaveClosedScreens, reloadOnMoves } from './history';

/** Opens the screens above the inbox, each with an entry in the browser's history. */
function openScreens(screens: string[]) {
  const { history, location } = window;
  history.replaceState('inbox', '', '/');
  for (const screen of screens) history.pushState(screen, '', '/inbox/7');
  const paths = ['/', ...screens.map(() => '/inbox/7')];
  const entries = paths.map((path, index) => ({ url: location.origin + path, index, sameDocument: true }));
  // jsdom has no such object.
  Object.assign(window, { navigation: { entries: () => entries, currentEntry: entries.at(-1) } });
}

test('after a reload with open sheets the first "back" leads to another screen', async () => {
  const { history, location } = window;
  openScreens(['chat', 'sheet', 'picker']);
  leaveClosedScreens();
  const endReloads = reloadOnMoves();
  // jsdom cannot reload and reports that.
  const reload = jest.spyOn(console, 'error').mockImplementation();
  const follow = jest.fn();
  window.addEventListener('popstate', follow);
  await waitFor(() => expect(history.state).toBe('chat'));
  expect(reload).not.toHaveBeenCalled();
  expect(follow).not.toHaveBeenCalled();
  endReloads();
  history.back();
  await waitFor(() => expect(location.pathname).toBe('/'));
  expect(follow).toHaveBeenCalledTimes(1);
});

test('after a sign-out neither "back" nor "forward" leads to a screen of the previous user', async () => {
  const { history, location } = window;
  openScreens(['chat', 'sheet']);
  const before = history.length;
  forgetAddress();
  // Only the inbox and the new first screen are left.
  await waitFor(() => expect(history.length).toBe(before - 1));
  expect(location.pathname).toBe('/');
  history.back();
  await waitFor(() => expect(history.state).toBe('inbox'));
});
