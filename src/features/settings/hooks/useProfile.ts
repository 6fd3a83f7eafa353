import { useLoads } from '@/core/helpers/useLoads';
import { getUserProfile } from '@/core/store/account/actions';
import { useAppDispatch } from '@/core/store/store';

/** Keeps the person's record fresh while their screen shows. */
export function useProfile() {
  const dispatch = useAppDispatch();
  return useLoads(() => dispatch(getUserProfile()), { key: 'profile' });
}
