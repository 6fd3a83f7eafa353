import { RestApi } from '@/core/api/RestApi';
import { inTurn } from '@/core/store/inTurn';
import { createAppThunk } from '@/core/store/store';
import { orTellRefusal } from '@/design/toasts/orTellRefusal';
import type { CampaignReschedule } from '@/model/campaign';

// The slice handles these actions. To avoid a circular import this file must not import it.

/** The platform has two versions of campaigns, with separate endpoints. */
type Generation = { isCampaignsV3?: boolean };

/** `keepPage` loads the shown campaigns again without changing which page is loaded next. */
type ListArgument = { page: number; size: number; keepPage?: boolean; cache?: { override: boolean } } & Generation;

export const getCampaigns = createAppThunk(
  'campaigns/getCampaigns',
  async ({ page, size, cache, isCampaignsV3 }: ListArgument, { signal }) => {
    const load = isCampaignsV3 ? RestApi.v5Campaigns.getV5Campaigns : RestApi.campaigns.getCampaigns;
    const { data } = await load({ page, size, cache, signal });
    return data;
  },
);

export const getCampaign = createAppThunk(
  'campaigns/getCampaign',
  async ({ id, isCampaignsV3 }: { id: string } & Generation, { signal }) => {
    const load = isCampaignsV3 ? RestApi.v5Campaigns.getV5Campaign : RestApi.campaigns.getCampaign;
    const { data } = await load({ id, signal });
    return data;
  },
);

/** `name` is that of the campaign, for the error message. */
type Change = { id: string; name?: string | null } & Generation;

// These changes show at once. If the platform refuses one, an error message names it.

export const deleteCampaign = createAppThunk(
  'campaigns/deleteCampaign',
  async ({ id, name, isCampaignsV3 }: Change) => {
    const send = isCampaignsV3 ? RestApi.v5Campaigns.deleteV5Campaign : RestApi.campaigns.deleteCampaign;
    await orTellRefusal(
      () => name ?? '',
      () => inTurn([id], () => send({ id })),
    );
  },
);

/** `isSentNow`: the campaign is sent immediately, so it leaves the list of planned ones. */
type CampaignUpdateRequest = CampaignReschedule & Change & { isSentNow?: boolean };

export const updateCampaign = createAppThunk(
  'campaigns/updateCampaign',
  async ({ id, returnToDraft, scheduledAt, name, isCampaignsV3 }: CampaignUpdateRequest) => {
    const send = isCampaignsV3 ? RestApi.v5Campaigns.updateV5Campaign : RestApi.campaigns.updateCampaign;
    const { data } = await orTellRefusal(
      () => name ?? '',
      () => inTurn([id], () => send({ id, returnToDraft, scheduledAt })),
    );
    return data;
  },
);
