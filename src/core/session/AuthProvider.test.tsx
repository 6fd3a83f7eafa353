import { act, renderHook } from '@testing-library/react';
import { signInOnPage } from '@/platform/signInPage';
import { getUserProfile } from '../store/account/actions';
import { getSignedInUser } from '../store/account/selectors';
import '../store/account/account';
import { store } from '../store/store';
import { AuthProvider, useAuth } from './AuthProvider';

jest.mock('@/platform/signInPage', () => ({ signInOnPage: jest.fn() }));

test('a sign-in forgets the previous user, whose session was lost without a sign-out', async () => {
  jest.mocked(signInOnPage).mockReturnValue(new Promise(() => {}));
  store.dispatch(getUserProfile.fulfilled({ id: 'ada', workspace: {} } as never, '', undefined));
  const { result } = renderHook(useAuth, { wrapper: AuthProvider });
  await act(async () => result.current.login());
  expect(getSignedInUser(store.getState())).toBeUndefined();
});
