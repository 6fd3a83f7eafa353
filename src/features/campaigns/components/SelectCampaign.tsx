import { ActivityIndicator, View, type ViewStyle } from 'react-native';
import { useAppSelector } from '@/core/store/store';
import { SheetList } from '@/design/lists/SheetList';
import { SkeletonRepeater } from '@/design/shared/SkeletonRepeater';
import { colors } from '@/design/theme/colors';
import { useControlLabels } from '@/i18n/controlLabels';
import { useLocalization } from '@/i18n/useLocalization';
import type { ScheduledCampaign } from '@/model/campaign';
import { useCampaigns } from '../hooks/useCampaigns';
import { getCampaignsTimestamp } from '../logic/getCampaignsTimestamp';
import { getCampaigns } from '../state/campaigns';
import { Campaign } from './Campaign';
import { Loader } from './Loader';

/** The list of planned campaigns. */
export function SelectCampaign({ onSelect }: { onSelect: (campaign: ScheduledCampaign) => void }) {
  const { empty } = useLocalization().t.campaigns;
  const labels = useControlLabels();
  const campaigns = useAppSelector(getCampaigns);
  const { isLoading, isError, isLoaded, isRefreshing, refresh, retry, next } = useCampaigns();
  return (
    <SheetList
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
      isError={isError}
      isLoading={!isLoaded}
      skeleton={
        <View style={$skeleton}>
          <SkeletonRepeater amount={3} style={$gap}>
            <Loader />
          </SkeletonRepeater>
        </View>
      }
      emptyTexts={empty}
      emptyStyle={$empty}
      onRetry={retry}
      onRefresh={refresh}
      ListFooterComponent={
        isLoading && !isRefreshing ? (
          <ActivityIndicator size="small" color={colors.text.secondary} aria-label={labels.loading} />
        ) : undefined
      }
    />
  );
}

const $empty: ViewStyle = { marginTop: 100 };
const $skeleton: ViewStyle = { padding: 16 };
const $gap: ViewStyle = { gap: 10 };
