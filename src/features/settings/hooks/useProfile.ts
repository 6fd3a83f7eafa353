import { useLoads } from '@/core/helpers/useLoads';
import { getUserProfile } from '@/core/store/account/actions';
import { store } from '@/core/store/store';

/** Loads the user's profile again when the screen opens. */
export function useProfile() {
  return useLoads(() => store.dispatch(getUserProfile()), { key: 'profile' });
}
