import { useAppSelector } from '@/core/store/store';
import { ListStandIn } from '@/design/emptyState/ListStandIn';
import { Loading } from '@/design/sheet/Loading';
import { useLocalization } from '@/i18n/useLocalization';
import { getIsConfigMissing, getReviewsConfig } from '../state/selectors';

/** Shown instead of an empty list of review profiles: while loading, after a failure, or if none matches the search. */
export function NoConfigs({ onRetry }: { onRetry: () => void }) {
  const { reviewConfigDialog } = useLocalization().t;
  const isLoaded = useAppSelector((state) => !!getReviewsConfig(state));
  return (
    <ListStandIn
      isError={useAppSelector(getIsConfigMissing)}
      isLoading={!isLoaded}
      skeleton={<Loading color="transparent" containerStyle={$loading} />}
      emptyTexts={reviewConfigDialog.empty}
      onRetry={onRetry}
    />
  );
}

const $loading = { height: 200 };
