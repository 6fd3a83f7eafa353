/*
 * Connects the campaign actions to the shared loading hooks, for the list and for a single
 * campaign. Loaded campaigns reach the components through the store, and the hooks add the state
 * of the loading and the callbacks. The feature flag chooses the platform's version and is part of
 * both keys, so the two versions never share a key.
 */
import { useLoads } from '@/core/helpers/useLoads';
import { usePagedLoads } from '@/core/helpers/usePagedLoads';
import { LAUNCH_DARKLY_FLAG_KEYS } from '@/core/observability/flagKeys';
import { useFeatureFlag } from '@/core/observability/useFeatureFlag';
import { store, useAppSelector } from '@/core/store/store';
import { CS_V5_DEFAULT_SIZE_PER_PAGE } from '@/model/pageSizes';
import { getReloadSize } from '@/model/paging';
import { getCampaign, getCampaigns } from '../state/actions';
import { getCampaignHelpers, getCampaignsPage, getCampaignsReach, getCampaignsSize } from '../state/campaigns';

export const useIsCampaignsV3 = () => useFeatureFlag(LAUNCH_DARKLY_FLAG_KEYS.CampaignsV3);

/** Loads the planned campaigns, page by page. A refresh loads all pages again that are shown. */
export function useCampaigns() {
  const isCampaignsV3 = useIsCampaignsV3();
  const helpers = useAppSelector(getCampaignHelpers);
  const loads = usePagedLoads({
    key: `campaigns ${isCampaignsV3}`,
    page: useAppSelector(getCampaignsPage),
    // Asks for everything shown in one request, as page 0 with a size based on the present number
    // of campaigns. The paging data of such an answer does not fit pages of the default size,
    // hence `keepPage`.
    reload: () => {
      const size = getReloadSize(getCampaignsSize(store.getState()));
      return store.dispatch(getCampaigns({ page: 0, size, keepPage: true, isCampaignsV3 }));
    },
    getReach: () => getCampaignsReach(store.getState()),
    pageSize: CS_V5_DEFAULT_SIZE_PER_PAGE,
    loadPage: (page) => store.dispatch(getCampaigns({ ...page, isCampaignsV3 })),
  });
  // `loads` comes last, so its fields win over helpers of the same name.
  return { ...helpers, ...loads };
}

/** Loads one campaign with its message. */
export function useCampaign(id = '') {
  const isCampaignsV3 = useIsCampaignsV3();
  return useLoads(() => store.dispatch(getCampaign({ id, isCampaignsV3 })), { key: id && `${id} ${isCampaignsV3}` });
}
