import { createSelector, createSlice } from '@reduxjs/toolkit';
import { NotFoundError, ValidationError } from '@/core/api/errors';
import { askAgain } from '@/core/store/askAgain';
import { getListReach, takePage } from '@/core/store/lists';
import { begin, createHelpersSelector, end, IDLE } from '@/core/store/loading';
import { createRecords } from '@/core/store/records';
import { type RootState, root } from '@/core/store/store';
import type { ScheduledCampaign } from '@/model/campaign';
import { EMPTY_PAGE } from '@/model/page';
import { deleteCampaign, getCampaign as loadCampaign, getCampaigns as loadCampaigns, updateCampaign } from './actions';

/** Newest first. */
const records = createRecords<ScheduledCampaign>({
  sortComparer: (a, b) => Date.parse(b.createdAt) - Date.parse(a.createdAt),
});

const initialState = {
  ...IDLE,
  campaigns: records.getInitialState(),
  /** The ids of the planned campaigns. One that is missing in an answer was sent or deleted on another device. */
  listed: [] as string[],
  page: EMPTY_PAGE,
  /** The number of campaigns on the platform above the first one of `listed`. */
  above: undefined as number | undefined,
};
type CampaignsState = typeof initialState;

const getTable = ({ campaigns }: CampaignsState) => campaigns;

/** Planned campaigns: messages that will be sent to many recipients. */
export const campaigns = createSlice({
  name: 'campaigns',
  initialState,
  reducers: {},
  extraReducers: (builder) => {
    builder
      .addCase(loadCampaigns.pending, (state, { meta }) => {
        begin(state, meta.requestId);
      })
      .addCase(loadCampaigns.fulfilled, (state, { payload, meta }) => {
        end(state, meta);
        records.answer(state.campaigns, meta.requestId, payload.items);
        const ids = payload.items.map(({ id }) => id);
        takePage(state, ids, payload.page, meta.arg);
      })
      .addCase(loadCampaigns.rejected, (state, { meta }) => {
        end(state, meta);
      })
      .addCase(loadCampaign.fulfilled, (state, { payload, meta }) => {
        records.answer(state.campaigns, meta.requestId, [payload]);
      })
      .addCase(loadCampaign.rejected, (state, { payload, meta }) => {
        // The platform refuses to load a campaign that has already been sent.
        if (payload instanceof NotFoundError || payload instanceof ValidationError)
          records.remove(state.campaigns, meta.arg.id);
      });
    for (const { rejected } of [updateCampaign, deleteCampaign])
      builder.addCase(rejected, (state, { payload, meta }) => {
        if (payload instanceof NotFoundError) records.remove(state.campaigns, meta.arg.id);
      });

    records.addLoad(builder, loadCampaigns, getTable);
    records.addLoad(builder, loadCampaign, getTable);
    records.addChange(builder, deleteCampaign, getTable, { getIds: ({ id }) => [id], apply: () => null });
    records.addChange(builder, updateCampaign, getTable, {
      getIds: ({ id }) => [id],
      apply: (_, { isSentNow, scheduledAt }) => (isSentNow ? null : { scheduledAt }),
      confirm: (_, answer) => answer,
    });
  },
});

campaigns.injectInto(root);

declare module '@/core/store/store' {
  interface FeatureSlices {
    campaigns: CampaignsState;
  }
}

askAgain(
  ({ campaigns }) => records.getUnsure(campaigns.campaigns),
  (changes) =>
    changes.flatMap(({ ids, argument }) => {
      // The argument of `updateCampaign` or `deleteCampaign`.
      const { isCampaignsV3 } = argument as { isCampaignsV3?: boolean };
      return ids.map((id) => loadCampaign({ id, isCampaignsV3 }));
    }),
);

const { selectAll, selectById } = records.getSelectors((state: RootState) => state.campaigns.campaigns);

/** Newest first. */
export const getCampaigns = createSelector([selectAll, (state: RootState) => state.campaigns.listed], (all, listed) =>
  all.filter(({ id }) => listed.includes(id)),
);
export const getCampaignsSize = (state: RootState) => getCampaigns(state).length;
export const getCampaign = (state: RootState, id = ''): ScheduledCampaign | null => selectById(state, id) ?? null;
/** Without changes whose outcome is unknown: a form compares with it whether there is still something to save. */
export const getCampaignToEdit = ({ campaigns }: RootState, id: string) =>
  records.getWithoutUnsure(campaigns.campaigns, id);
export const getCampaignHelpers = createHelpersSelector((state) => state.campaigns);
export const getCampaignsPage = (state: RootState) => state.campaigns.page;
export const getCampaignsReach = (state: RootState) => getListReach(state.campaigns);
