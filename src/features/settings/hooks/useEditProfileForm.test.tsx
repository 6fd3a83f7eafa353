/*
 * Checks how the form merges a late profile with the user's input: typed fields win, the others
 * follow the store.
 */
import { act, renderHook } from '@testing-library/react';
import '@/core/store/account/account';
import { profileSaved } from '@/core/store/account/actions';
import { store } from '@/core/store/store';
import { withStore } from '../../../../test/withStore';
import { useEditProfileForm } from './useEditProfileForm';

test('a profile that loads after the form has opened fills the fields that nobody has changed', () => {
  const { result } = renderHook(() => useEditProfileForm(), withStore);
  act(() => result.current.change({ firstName: 'Johanna' }));
  // The store keeps prefix and number apart. The form joins 49 and 15905551000 to the
  // +4915905551000 expected below.
  const mobileNumber = { mobilePrefix: 49, mobile: 15905551000 };
  act(() => {
    store.dispatch(profileSaved({ firstName: 'Jana', lastName: 'Petersen', mobileNumber } as never));
  });
  expect(result.current.values).toEqual({ firstName: 'Johanna', lastName: 'Petersen', phone: '+4915905551000' });
});
