/*
 * Tells whether a member is online; false without an id or known status.
 */
import { useAppSelector } from '../store';
import { selectMemberById } from './selectors';

export const useIsOnline = ({ userID }: { userID?: string | null }): boolean =>
  useAppSelector((state) => (userID ? selectMemberById(state, userID)?.isOnline : undefined) ?? false);
