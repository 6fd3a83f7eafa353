import type { RequestOptions } from '@/core/api/createHttpClient';
import { getError, isOutcomeUnknown, NotFoundError, ValidationError } from '@/core/api/errors';
import { RestApi } from '@/core/api/RestApi';
import { type Actor, getActor } from '@/core/session/Actor';
import { inTurn } from '@/core/store/inTurn';
import { createAppThunk } from '@/core/store/store';
import { orTellRefusal } from '@/design/toasts/orTellRefusal';
import type { CampaignReschedule } from '@/model/campaign';
import { getCampaignsTimestamp } from '../logic/getCampaignsTimestamp';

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

type Choice = { id: string } & Generation;

async function fetchCampaign({ id, isCampaignsV3 }: Choice, options: RequestOptions) {
  const load = isCampaignsV3 ? RestApi.v5Campaigns.getV5Campaign : RestApi.campaigns.getCampaign;
  const { data } = await load({ id, ...options });
  return data;
}

export const getCampaign = createAppThunk('campaigns/getCampaign', (choice: Choice, { signal }) =>
  fetchCampaign(choice, { signal }),
);

/** `name` is that of the campaign, for the error message. */
type Change = Choice & { name?: string | null };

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

/** Whether the platform has carried out a sending that it did not answer. */
async function isSent(choice: Choice, actor: Actor): Promise<boolean> {
  try {
    return Date.parse(getCampaignsTimestamp(await fetchCampaign(choice, { actor }))) <= Date.now();
  } catch (failure) {
    // The platform no longer returns the campaign as a planned one.
    const error = getError(failure);
    return error instanceof NotFoundError || error instanceof ValidationError;
  }
}

export const updateCampaign = createAppThunk('campaigns/updateCampaign', async (change: CampaignUpdateRequest) => {
  const { name, isSentNow, isCampaignsV3, ...reschedule } = change;
  const send = isCampaignsV3 ? RestApi.v5Campaigns.updateV5Campaign : RestApi.campaigns.updateCampaign;
  // The user can open another workspace meanwhile. It does not have the campaign, which would then count as sent.
  const actor = getActor();
  const update = async () => {
    try {
      return (await send(reschedule)).data;
    } catch (failure) {
      // Do not report a campaign as failed that was sent: the user would send it to all recipients again.
      if (isSentNow && isOutcomeUnknown(failure) && (await isSent(change, actor))) return undefined;
      throw failure;
    }
  };
  return orTellRefusal(
    () => name ?? '',
    () => inTurn([change.id], update),
  );
});
