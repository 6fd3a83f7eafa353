/*
 * Drives the search hook against the simulated platform, through paging and through a repeated
 * search without a match. Expected rows are computed from the platform's own contacts, so they
 * follow each deletion.
 */
import { act, renderHook, waitFor } from '@testing-library/react';
import { beginWithPlatform, platform } from '@/core/api/testing/platform';
import { useContactHandles } from './useContactHandles';

// The hook is rendered without a navigator, so the focus is given here.
jest.mock('@react-navigation/native', () => ({
  ...jest.requireActual('@react-navigation/native'),
  useIsFocused: () => true,
}));

beginWithPlatform({ size: 'large' });

test('misses no contact although others are deleted between two pages', async () => {
  const { contacts } = platform.workspace;
  const { result } = renderHook(useContactHandles);
  const getIds = () => result.current.handles.map(({ contact }) => contact.id);
  const getExpected = () =>
    [...contacts.values()].flatMap(({ id, handles }) => (handles.some(({ email }) => email) ? id : []));
  act(() => result.current.setQuery('@'));
  await waitFor(() => expect(getIds()).toEqual(getExpected().slice(0, 50)));

  // With three of the first 50 gone, a request for rows from 50 on would begin at the former row
  // 54 and skip 51 to 53.
  for (const id of getIds().slice(0, 3)) contacts.delete(id);
  await act(result.current.next);
  // Proves that a further page arrived: 47 rows are left of the first.
  expect(getIds().length).toBeGreaterThan(90);
  expect(getIds()).toEqual(getExpected().slice(0, getIds().length));
});

test('does not say that nobody was found while it searches again', async () => {
  const { result } = renderHook(useContactHandles);
  act(() => result.current.setQuery('nobody@nowhere.example'));
  await waitFor(() => expect(result.current).toMatchObject({ query: 'nobody@nowhere.example', isLoading: false }));
  expect(result.current.handles).toEqual([]);
  // The promise is not awaited, so that the state during the search can be seen.
  act(() => void result.current.retry());
  expect(result.current.isLoading).toBe(true);
  await waitFor(() => expect(result.current.isLoading).toBe(false));
});
