/*
 * Lists, reads, deletes and reschedules scheduled campaigns through two parallel sets of
 * functions. The helpers take the client as an argument, so both sets share their paths and
 * parameters. Updating is written separately, because one set patches the campaign and the other
 * posts to `/reschedule`.
 */
import type { CampaignReschedule, ScheduledCampaign } from '@/model/campaign';
import type { PagedResponse } from '@/model/page';
import { httpClient, v2tHttpClient, v5HttpClient } from '../clients';
import type { HttpClient, RequestOptions } from '../createHttpClient';
import { path } from '../path';

type CampaignPage = { page?: number; size?: number } & RequestOptions;
type CampaignChoice = { id: string } & RequestOptions;

/**
 * `cache` is taken out of the options so that its `ttl` can be overwritten: `{ override: true }`
 * becomes `{ override: true, ttl: 3000 }`.
 */
const getList = (client: HttpClient, { page, size, cache, ...options }: CampaignPage) =>
  client.get<PagedResponse<ScheduledCampaign>>('/campaigns', {
    ...options,
    params: { page, size, status: 'SCHEDULED' },
    threshold: 1000,
    // Not `cacheFor`: callers cannot change this time.
    cache: { ...cache, ttl: 3000 },
  });

const getOne = async (client: HttpClient, { id, ...options }: CampaignChoice) =>
  client.get<ScheduledCampaign>(path`/campaigns/${id}`, options);

/**
 * The endpoint takes a list, so the single id is wrapped: `k` is sent as `campaignIds=k`.
 */
const deleteOne = (client: HttpClient, { id }: { id: string }) =>
  client.delete('/campaigns/delete', { params: { campaignIds: [id] } });

export const campaigns = {
  campaigns: {
    // The list comes from a different client than the other three functions of this set.
    getCampaigns: (args: CampaignPage) => getList(v2tHttpClient, args),
    getCampaign: (args: CampaignChoice) => getOne(httpClient, args),
    deleteCampaign: (args: { id: string }) => deleteOne(httpClient, args),
    updateCampaign: async (data: CampaignReschedule) =>
      httpClient.patch<ScheduledCampaign>(path`/campaigns/${data.id}`, data),
  },
  v5Campaigns: {
    getV5Campaigns: (args: CampaignPage) => getList(v5HttpClient, args),
    getV5Campaign: (args: CampaignChoice) => getOne(v5HttpClient, args),
    deleteV5Campaign: (args: { id: string }) => deleteOne(v5HttpClient, args),
    updateV5Campaign: async (data: CampaignReschedule) =>
      v5HttpClient.post<ScheduledCampaign>(path`/campaigns/${data.id}/reschedule`, data),
  },
};
