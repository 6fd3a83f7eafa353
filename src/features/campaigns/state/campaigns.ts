import { createEntityAdapter, createSelector, createSlice, type EntityState } from '@reduxjs/toolkit';
import { type RootState, root } from '@/core/store/store';
import type { ScheduledCampaign } from '@/model/campaign';
import type { Page } from '@/model/page';
import { deleteCampaign, getCampaign as loadCampaign, getCampaigns as loadCampaigns, updateCampaign } from './actions';

type CampaignsState = {
  campaigns: EntityState<ScheduledCampaign, string>;
  isLoading: boolean;
  isError: boolean;
  /** Whether a list has ever come: only then an empty one means that there is nothing. */
  isLoaded: boolean;
  /** The request that began last: only its end ends the loading. */
  lastLoad?: string;
  page: Page;
};

/** Newest first. */
export const campaignsAdapter = createEntityAdapter<ScheduledCampaign>({
  sortComparer: (a, b) => Date.parse(b.createdAt) - Date.parse(a.createdAt),
});

const initialState: CampaignsState = {
  campaigns: campaignsAdapter.getInitialState(),
  isLoading: false,
  isError: false,
  isLoaded: false,
  page: { current: 0, next: 0, previous: 0 },
};

/** Messages to many recipients that wait for their time. */
export const campaigns = createSlice({
  name: 'campaigns',
  initialState,
  reducers: {},
  extraReducers: (builder) => {
    builder
      .addCase(loadCampaigns.pending, (state, { meta }) => {
        Object.assign(state, { isLoading: true, isError: false, lastLoad: meta.requestId });
      })
      .addCase(loadCampaigns.fulfilled, (state, { payload, meta }) => {
        const { items, page } = payload.data;
        // The whole list: what it lacks has been sent or deleted elsewhere.
        if (page.current === 0 && page.next === null) campaignsAdapter.setAll(state.campaigns, items);
        else campaignsAdapter.upsertMany(state.campaigns, items);
        if (!meta.arg.keepPage) state.page = payload.page;
        state.isLoaded = true;
        if (state.lastLoad === meta.requestId) Object.assign(state, { isLoading: false, isError: false });
      })
      .addCase(loadCampaigns.rejected, (state, { meta }) => {
        // Whoever cuts a load off leaves the screen: that is no failure.
        if (state.lastLoad === meta.requestId) Object.assign(state, { isLoading: false, isError: !meta.aborted });
      })
      .addCase(loadCampaign.fulfilled, (state, { payload }) => {
        campaignsAdapter.upsertOne(state.campaigns, payload);
      });

    builder
      .addCase(deleteCampaign.pending, (state, { meta: { arg } }) => {
        campaignsAdapter.removeOne(state.campaigns, arg.id);
      })
      .addCase(deleteCampaign.fulfilled, (state, { meta: { arg } }) => {
        campaignsAdapter.removeOne(state.campaigns, arg.id);
      })
      .addCase(deleteCampaign.rejected, (state, { meta: { arg } }) => {
        campaignsAdapter.setOne(state.campaigns, arg.fallback);
      })
      .addCase(updateCampaign.pending, (state, { meta: { arg } }) => {
        const { id, scheduledAt } = arg;
        if (Date.parse(scheduledAt) <= Date.now()) campaignsAdapter.removeOne(state.campaigns, id);
        else campaignsAdapter.updateOne(state.campaigns, { id, changes: { scheduledAt } });
      })
      .addCase(updateCampaign.fulfilled, (state, { payload }) => {
        campaignsAdapter.updateOne(state.campaigns, { id: payload.id, changes: payload });
      })
      .addCase(updateCampaign.rejected, (state, { meta: { arg } }) => {
        campaignsAdapter.setOne(state.campaigns, arg.fallback);
      });
  },
});

campaigns.injectInto(root);

declare module '@/core/store/store' {
  interface FeatureSlices {
    campaigns: CampaignsState;
  }
}

const { selectAll, selectById, selectTotal } = campaignsAdapter.getSelectors(
  (state: RootState) => state.campaigns.campaigns,
);

/** Newest first. */
export const getCampaigns = selectAll;
export const getCampaignsSize = selectTotal;
export const getCampaign = (state: RootState, id = ''): ScheduledCampaign | null => selectById(state, id) ?? null;
export const getCampaignHelpers = createSelector(
  [(state: RootState) => state.campaigns],
  ({ isLoading, isError, isLoaded, page }) => ({ isLoading, isError, isLoaded, page }),
);
