import { getSignedInUserIds } from '@/core/store/account/selectors';
import { useAppSelector } from '@/core/store/store';
import { useLocalization } from '@/i18n/useLocalization';
import { getNameString } from '@/model/names';
import type { Person } from '@/model/people';

/** Who made a change: "" stands for the signed-in user. */
export function usePerformer(user?: Person | null) {
  const { id } = useAppSelector(getSignedInUserIds);
  const { t } = useLocalization();
  return user && user.id === id ? '' : getNameString(t, user?.firstName, user?.lastName);
}
