import { getSignedInUserIds } from '@/core/store/account/selectors';
import { useAppSelector } from '@/core/store/store';
import { useLocalization } from '@/i18n/useLocalization';
import { getNameString } from '@/model/names';
import type { Person } from '@/model/people';

/** The name of the member who made a change. '' for the signed-in user. */
export function usePerformer(user?: Person | null) {
  const { id } = useAppSelector(getSignedInUserIds);
  const { t } = useLocalization();
  return user && user.id === id ? '' : getNameString(t, user?.firstName, user?.lastName);
}
