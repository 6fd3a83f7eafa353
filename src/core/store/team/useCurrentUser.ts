import { getSignedInUser } from '../account/selectors';
import { useAppSelector } from '../store';
import { useIsOnline } from './useIsOnline';

/** The signed-in user as colleagues see them: the account's record with their presence in the workspace. */
export function useCurrentUser() {
  const user = useAppSelector(getSignedInUser);
  const isOnline = useIsOnline({ userID: user?.globalId });
  return { ...user, isOnline };
}
