import { RestApi } from '@/core/api/RestApi';
import { createAppThunk } from '@/core/store/store';
import { orTellRefusal } from '@/design/toasts/orTellRefusal';
import type { CampaignReschedule } from '@/model/campaign';

// Heard by the slice: this file does not import it.

/** Which generation of the platform's campaigns answers. */
type Generation = { isCampaignsV3?: boolean };

/** `keepPage`: reloads what is shown, and leaves the place where the next page begins. */
type ListArgument = { page: number; size: number; keepPage?: boolean; cache?: { override: boolean } } & Generation;

export const getCampaigns = createAppThunk(
  'campaigns/getCampaigns',
  async ({ page, size, cache, isCampaignsV3 }: ListArgument, { signal }) => {
    const load = isCampaignsV3 ? RestApi.v5Campaigns.getV5Campaigns : RestApi.campaigns.getCampaigns;
    const { data } = await load({ page, size, cache, signal });
    return { page: data.page, data };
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

/** `name`: by which the user knows the campaign. */
type Change = { id: string; name?: string | null } & Generation;

// Changes show at once. When the platform refuses, the user is told which one it was.

export const deleteCampaign = createAppThunk(
  'campaigns/deleteCampaign',
  async ({ id, name, isCampaignsV3 }: Change) => {
    const send = isCampaignsV3 ? RestApi.v5Campaigns.deleteV5Campaign : RestApi.campaigns.deleteCampaign;
    await orTellRefusal(
      () => name ?? '',
      () => send({ id }),
    );
  },
);

/** `isSentNow`: it goes out at once, and is no planned one any more. */
export type CampaignUpdateRequest = CampaignReschedule & Change & { isSentNow?: boolean };

export const updateCampaign = createAppThunk(
  'campaigns/updateCampaign',
  async ({ id, returnToDraft, scheduledAt, name, isCampaignsV3 }: CampaignUpdateRequest) => {
    const send = isCampaignsV3 ? RestApi.v5Campaigns.updateV5Campaign : RestApi.campaigns.updateCampaign;
    const { data } = await orTellRefusal(
      () => name ?? '',
      () => send({ id, returnToDraft, scheduledAt }),
    );
    return data;
  },
);
