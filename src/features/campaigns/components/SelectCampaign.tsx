import { ActivityIndicator, View, type ViewStyle } from 'react-native';
import { useAppSelector } from '@/core/store/store';
import { EmptyState } from '@/design/emptyState/EmptyState';
import { LoadFailed } from '@/design/emptyState/LoadFailed';
import { RecyclingList } from '@/design/lists/RecyclingList';
import { renderSheetScroll } from '@/design/lists/renderSheetScroll';
import { ThemedRefreshControl } from '@/design/lists/ThemedRefreshControl';
import { SkeletonRepeater } from '@/design/shared/SkeletonRepeater';
import { colors } from '@/design/theme/colors';
import { useLocalization } from '@/i18n/useLocalization';
import type { ScheduledCampaign } from '@/model/campaign';
import { useCampaigns } from '../hooks/useCampaigns';
import { getCampaignsTimestamp } from '../logic/getCampaignsTimestamp';
import { getCampaigns } from '../state/campaigns';
import { Campaign } from './Campaign';
import { Loader } from './Loader';

/** The campaigns that wait for their time. */
export function SelectCampaign({ onSelect }: { onSelect: (campaign: ScheduledCampaign) => void }) {
  const { empty } = useLocalization().t.campaigns;
  const campaigns = useAppSelector(getCampaigns);
  const { isLoading, isError, isLoaded, isRefreshing, refresh, retry, next } = useCampaigns();

  if (campaigns.length === 0) {
    if (isError) return <LoadFailed onRetry={retry} />;
    if (isLoaded)
      return <EmptyState.Stacksheet title={empty.title()} description={empty.description()} style={$empty} />;
    return (
      <View style={$skeleton}>
        <SkeletonRepeater amount={3} style={$gap}>
          <Loader />
        </SkeletonRepeater>
      </View>
    );
  }
  return (
    <RecyclingList
      data={campaigns}
      keyExtractor={({ id }) => `campaigns_${id}`}
      renderItem={({ item }) => (
        <Campaign
          name={item.name}
          createdBy={item.createdBy}
          scheduledAt={getCampaignsTimestamp(item)}
          onPress={() => onSelect(item)}
        />
      )}
      estimatedItemSize={150}
      onEndReached={next}
      onEndReachedThreshold={0.3}
      renderScrollComponent={renderSheetScroll}
      contentContainerStyle={$list}
      refreshControl={<ThemedRefreshControl onRefresh={refresh} />}
      ListFooterComponent={
        isLoading && !isRefreshing ? <ActivityIndicator size="small" color={colors.text.secondary} /> : undefined
      }
    />
  );
}

const $empty: ViewStyle = { marginTop: 100 };
const $skeleton: ViewStyle = { padding: 16 };
const $gap: ViewStyle = { gap: 10 };
const $list: ViewStyle = { paddingTop: 16, paddingBottom: 100 };
