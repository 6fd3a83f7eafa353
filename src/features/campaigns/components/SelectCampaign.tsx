/*
 * Shows the planned campaigns in a list that asks for more as the user nears its end. The
 * campaigns come from the store, while `useCampaigns` loads them and supplies the flags and
 * callbacks for the list. Each card gets its sending time from `getCampaignsTimestamp` and reports
 * its id through `onSelect`, so what opens then is up to the parent.
 */
import { View, type ViewStyle } from 'react-native';
import { useAppSelector } from '@/core/store/store';
import { SheetList } from '@/design/lists/SheetList';
import { Spinner } from '@/design/loading/Spinner';
import { SkeletonRepeater } from '@/design/shared/SkeletonRepeater';
import { useLocalization } from '@/i18n/useLocalization';
import { useCampaigns } from '../hooks/useCampaigns';
import { getCampaignsTimestamp } from '../logic/getCampaignsTimestamp';
import { getCampaigns } from '../state/campaigns';
import { Campaign } from './Campaign';
import { Loader } from './Loader';

/** The list of planned campaigns. */
export function SelectCampaign({ onSelect }: { onSelect: (id: string) => void }) {
  const { empty } = useLocalization().t.campaigns;
  const campaigns = useAppSelector(getCampaigns);
  // Two flags tell the kinds of loading apart. The list counts as loading until `isLoaded` is
  // true, whereas `isLoading` only controls the spinner in the footer. That spinner is left out
  // during a refresh, which would otherwise look like the loading of a further page.
  const { isLoading, isError, isLoaded, isRefreshing, refresh, retry, next } = useCampaigns();
  return (
    <SheetList
      data={campaigns}
      keyExtractor={({ id }) => `campaigns_${id}`}
      renderItem={({ item }) => (
        <Campaign
          id={item.id}
          name={item.name}
          createdBy={item.createdBy}
          scheduledAt={getCampaignsTimestamp(item)}
          onSelect={onSelect}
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
      standInStyle={$standIn}
      onRetry={retry}
      onRefresh={refresh}
      ListFooterComponent={isLoading && !isRefreshing ? <Spinner /> : undefined}
    />
  );
}

const $standIn: ViewStyle = { marginTop: 100 };
const $skeleton: ViewStyle = { padding: 16 };
const $gap: ViewStyle = { gap: 10 };
