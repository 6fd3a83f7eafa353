import { useAppSelector } from '@/core/store/store';
import { EmptyState } from '@/design/emptyState/EmptyState';
import { LoadFailed } from '@/design/emptyState/LoadFailed';
import { Loading } from '@/design/sheet/Loading';
import { useLocalization } from '@/i18n/useLocalization';
import { getIsConfigMissing, getReviewsConfig } from '../state/selectors';

/** Shown instead of an empty list of review profiles: while loading, after a failure, or if none matches the search. */
export function NoConfigs({ onRetry }: { onRetry: () => void }) {
  const { title, description } = useLocalization().t.reviewConfigDialog.empty;
  const isLoaded = useAppSelector((state) => !!getReviewsConfig(state));
  const isMissing = useAppSelector(getIsConfigMissing);
  if (isLoaded) return <EmptyState.Stacksheet title={title()} description={description()} />;
  return isMissing ? <LoadFailed onRetry={onRetry} /> : <Loading color="transparent" containerStyle={$loading} />;
}

const $loading = { height: 200 };
