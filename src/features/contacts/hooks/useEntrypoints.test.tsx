/*
 * Renders the hook with an address that has channels, then without one, to show that the earlier
 * answer does not linger.
 */
import { renderHook, waitFor } from '@testing-library/react';
import { beginWithPlatform, platform } from '@/core/api/testing/platform';
import { useEntrypoints } from './useEntrypoints';

jest.mock('@react-navigation/native', () => ({
  ...jest.requireActual('@react-navigation/native'),
  useIsFocused: () => true,
}));

beginWithPlatform();

test('a contact without an address has no channels, also after one that has some', async () => {
  const [contact] = platform.workspace.contacts.values();
  // The wider type lets the later render leave the address out.
  const initialProps: Parameters<typeof useEntrypoints>[0] = { contactHandleId: contact?.handles[0]?.id };
  const { result, rerender } = renderHook(useEntrypoints, { initialProps });
  await waitFor(() => expect(result.current.entrypoints).not.toEqual([]));
  rerender({});
  // Checked without waiting: the first render after the change must already be right.
  expect(result.current).toMatchObject({ entrypoints: [], isLoading: false, hasFailed: false });
});
