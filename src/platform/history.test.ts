import { waitFor } from '@testing-library/react';
import { forgetAddress, leaveClosedScreens, reloadOnMoves } from './history';

/** Opens the screens above the inbox, each with an entry in the browser's history, and then closes the topmost ones. */
async function openScreens(screens: string[], closed = 0) {
  const { history, location } = window;
  history.replaceState('inbox', '', '/');
  for (const screen of screens) history.pushState(screen, '', '/inbox/7');
  const paths = ['/', ...screens.map(() => '/inbox/7')];
  const entries = paths.map((path, index) => ({ url: location.origin + path, index, sameDocument: true }));
  // jsdom has no such object.
  Object.assign(window, { navigation: { entries: () => entries, currentEntry: entries.at(-1 - closed) } });
  if (closed === 0) return;
  history.go(-closed);
  await waitFor(() => expect(history.state).toBe(['inbox', ...screens].at(-1 - closed)));
}

test('after a reload with open sheets the first "back" leads to another screen', async () => {
  const { history, location } = window;
  await openScreens(['chat', 'sheet', 'picker']);
  leaveClosedScreens();
  // The first start has crashed before its first screen.
  reloadOnMoves();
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

test.each([
  ['in a sheet', 0],
  ['in a chat after a sheet was closed', 1],
  ['in the inbox after a chat was closed', 2],
])('after a sign-out %s neither "back" nor "forward" leads to a screen of the previous user', async (_, closed) => {
  const { history, location } = window;
  await openScreens(['chat', 'sheet'], closed);
  const before = history.length;
  // The page still waits for its first screen if the start has failed.
  const endReloads = reloadOnMoves();
  forgetAddress();
  // Only the inbox and the new first screen are left.
  await waitFor(() => expect(history.length).toBe(before - 1));
  expect(location.pathname).toBe('/');
  endReloads();
});

test('an app that starts again after a crash in a sheet does not go back twice, which could leave it', async () => {
  await openScreens(['chat', 'sheet']);
  const go = jest.spyOn(window.history, 'go');
  const before = window.history.length;
  forgetAddress();
  leaveClosedScreens();
  expect(go).toHaveBeenCalledTimes(1);
  await waitFor(() => expect(window.history.length).toBe(before - 1));
});
