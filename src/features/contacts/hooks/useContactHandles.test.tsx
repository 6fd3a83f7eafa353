import { act, renderHook, waitFor } from '@testing-library/react';
import { beginWithPlatform, platform } from '@/core/api/testing/platform';
import { useContactHandles } from './useContactHandles';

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

  for (const id of getIds().slice(0, 3)) contacts.delete(id);
  await act(result.current.next);
  expect(getIds().length).toBeGreaterThan(90);
  expect(getIds()).toEqual(getExpected().slice(0, getIds().length));
});
