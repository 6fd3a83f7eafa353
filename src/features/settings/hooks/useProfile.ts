import { useLoads } from '@/core/helpers/useLoads';
import { getUserProfile } from '@/core/store/account/actions';
import { useAppDispatch } from '@/core/store/store';

/** Loads the user's profile again when the screen opens. */
export function useProfile() {
  const dispatch = useAppDispatch();
  return useLoads(() => dispatch(getUserProfile()), { key: 'profile' });
}
