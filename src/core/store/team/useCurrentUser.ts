import { getSignedInUser } from '../account/selectors';
import { useAppSelector } from '../store';
import { useIsOnline } from './useIsOnline';

/** The signed-in user with their online status in the workspace. */
export function useCurrentUser() {
  const user = useAppSelector(getSignedInUser);
  // Presence events may use either the id within the workspace or the global id.
  const isPresent = useIsOnline({ userID: user?.id });
  const isPresentGlobally = useIsOnline({ userID: user?.globalId });
  return { ...user, isOnline: isPresent || isPresentGlobally };
}
