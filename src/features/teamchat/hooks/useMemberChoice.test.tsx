/*
 * Checks that quick presses in `useMemberChoice` build on each other, with three members put into
 * the store beforehand.
 */
import { act, renderHook } from '@testing-library/react';
import { store } from '@/core/store/store';
import { getTeamMembers } from '@/core/store/team/actions';
import type { Member } from '@/model/people';
import { withStore } from '../../../../test/withStore';
import { useMemberChoice } from './useMemberChoice';

test('two members who are pressed before the next render are both chosen', () => {
  const team = ['ada', 'bob', 'eve'].map((id) => ({ id, firstName: id }) as Member);
  store.dispatch(getTeamMembers.fulfilled(team, '', undefined));
  const { result } = renderHook(() => useMemberChoice(), withStore);
  act(() => {
    // Both calls use the `toggle` of the same render. `ada` stays chosen because the second update
    // starts from the latest state, not from the rendered one.
    result.current.toggle('ada');
    result.current.toggle('eve');
  });
  expect(result.current.chosen.map(({ id }) => id)).toEqual(['ada', 'eve']);
});
