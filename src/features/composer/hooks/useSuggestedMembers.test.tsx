/*
 * Checks that mention suggestions include members the platform returns but the store did not hold
 * at first.
 */
import { act, renderHook } from '@testing-library/react';
import { RestApi } from '@/core/api/RestApi';
import { store } from '@/core/store/store';
import { getTeamMembers } from '@/core/store/team/actions';
import type { Member } from '@/model/people';
import { withStore } from '../../../../test/withStore';
import { useSuggestedMembers } from './useSuggestedMembers';

// The hook is rendered without a navigator, where the real `useIsFocused` would throw.
jest.mock('@react-navigation/native', () => ({ useIsFocused: () => true }));

test('a colleague who joined the workspace after the app was started can be mentioned', async () => {
  const [ada, nia] = [{ id: 'ada', firstName: 'Ada' } as Member, { id: 'nia', firstName: 'Nia' } as Member];
  store.dispatch(getTeamMembers.fulfilled([ada], '', undefined));
  jest.spyOn(RestApi, 'getTeamMembers').mockResolvedValue({ data: [ada, nia] } as never);
  // Starts without a keyword, so no members are needed yet; the rerender with 'ni' is what asks
  // for them.
  const { result, rerender } = renderHook(useSuggestedMembers, { ...withStore, initialProps: undefined });
  await act(async () => rerender('ni'));
  expect(result.current.map(({ id }) => id)).toEqual(['nia']);
});
