import { type RouteProp, useRoute } from '@react-navigation/native';
import { useState } from 'react';
import { haptic } from '@/core/helpers/haptic';
import { withHaptic } from '@/core/helpers/withHaptic';
import type { RouteParams } from '@/core/navigation/types';
import { useAppSelector } from '@/core/store/store';
import { PickerFrame } from '@/design/select/PickerFrame';
import { useBusy } from '@/design/shared/useBusy';
import { useCloseOnce } from '@/design/shared/useCloseOnce';
import { useIsOpen } from '@/design/shared/useIsOpen';
import { Loading } from '@/design/sheet/Loading';
import { StackSheet } from '@/design/stackSheet/StackSheet';
import { colors } from '@/design/theme/colors';
import { useLocalization } from '@/i18n/useLocalization';
import type { ReviewConfigEntry } from '@/model/review';
import { NoConfigs } from '../components/NoConfigs';
import { ReviewConfiguration } from '../components/ReviewConfiguration';
import { useReviewConfigs } from '../hooks/useReviewConfigs';
import { getQueriedReviewConfigs } from '../state/queriedReviewConfigs';
import { selectReviewConfig } from '../state/selectors';

/** Chooses the profile on which the customer is asked to write a review. */
export default function SelectReviewConfigScreen() {
  const {
    onSelect,
    variant = 'optimistic',
    title,
  } = useRoute<RouteProp<RouteParams, 'SelectReviewConfig'>>().params ?? {};
  const { t } = useLocalization();
  const close = useCloseOnce();
  const isOpen = useIsOpen();
  const [query, setQuery] = useState('');
  const [selectedId, setSelectedId] = useState<string>();
  const { isBusy, begin } = useBusy();
  const configs = useAppSelector((state) => getQueriedReviewConfigs(state, query, 'default'));
  const selected = useAppSelector(selectReviewConfig).find(({ id }) => id === selectedId);
  const { refresh, retry } = useReviewConfigs();

  const save = async (config: ReviewConfigEntry) => {
    haptic.medium();
    if (variant === 'optimistic') return close(() => void onSelect?.(config, isOpen));
    if (!begin()) return;
    await onSelect?.(config, isOpen);
    close();
  };
  return (
    <>
      <PickerFrame
        title={title || t.common.choose()}
        items={configs}
        onSearch={setQuery}
        onRefresh={refresh}
        EmptyView={<NoConfigs onRetry={retry} />}
        getKey={({ id }) => `review_config_${id}`}
        rowHeight={52}
        extraData={selectedId}
        renderRow={({ id, name, internalName, logoUrl }) => (
          <ReviewConfiguration
            title={internalName || name || ''}
            logo={logoUrl}
            checkbox={
              id === selectedId
                ? { variant: 'circle', checked: true, size: 19, style: { borderRadius: 10 } }
                : undefined
            }
            onPress={withHaptic(() => setSelectedId(id === selectedId ? undefined : id), 'light')}
            style={{ paddingHorizontal: 16 }}
          />
        )}
        hasSave
        saveButton={
          selected && (
            <StackSheet.FloatingSave
              variant="gradient"
              title={t.common.choose()}
              isLoading={isBusy}
              onPress={() => save(selected)}
            />
          )
        }
      />
      {isBusy && <Loading color={colors.common.black20} />}
    </>
  );
}
