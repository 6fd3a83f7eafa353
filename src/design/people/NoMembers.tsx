import { useAppSelector } from '@/core/store/store';
import { isNoMembers } from '@/core/store/team/selectors';
import type { useMembers } from '@/core/store/team/useMembers';
import { useLocalization } from '@/i18n/useLocalization';
import { ListStandIn, type ListStandInProps } from '../emptyState/ListStandIn';

type Props = { loads: ReturnType<typeof useMembers>; emptyTexts?: ListStandInProps['emptyTexts'] };

/** Shown instead of an empty list of colleagues: when a search finds nobody, and while none have loaded. */
export function NoMembers({ loads: { hasFailed, retry }, emptyTexts }: Props) {
  const { memberSelector } = useLocalization().t;
  // Every workspace has at least one member, the user.
  const isMissing = useAppSelector(isNoMembers);
  return (
    <ListStandIn
      isError={hasFailed}
      isLoading={isMissing}
      emptyTexts={emptyTexts ?? memberSelector.empty}
      onRetry={retry}
    />
  );
}
