import { getSignedInUser } from '../account/selectors';
import { useAppSelector } from '../store';
import { useIsOnline } from './useIsOnline';

/** The signed-in user as colleagues see them: the account's record with their presence in the workspace. */
export function useCurrentUser() {
  const user = useAppSelector(getSignedInUser);
  // Presence names people by the id that they have in the workspace; the global id alone would never be online.
  const isPresent = useIsOnline({ userID: user?.id });
  const isPresentGlobally = useIsOnline({ userID: user?.globalId });
  return { ...user, isOnline: isPresent || isPresentGlobally };
}
