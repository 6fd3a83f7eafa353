import { waitFor } from '@testing-library/react';
import { leaveClosedScreens, reloadOnMoves } from './history';

test('after a reload with open sheets the first "back" leads to another screen', async () => {
  const { history, location } = window;
  history.replaceState('inbox', '', '/');
  for (const screen of ['chat', 'sheet', 'picker']) history.pushState(screen, '', '/inbox/7');
  const paths = ['/', '/inbox/7', '/inbox/7', '/inbox/7'];
  const entries = paths.map((path, index) => ({ url: location.origin + path, index, sameDocument: true }));
  // jsdom has no such object.
  Object.assign(window, { navigation: { entries: () => entries, currentEntry: entries.at(-1) } });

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
