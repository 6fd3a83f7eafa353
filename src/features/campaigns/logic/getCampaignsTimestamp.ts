import type { ScheduledCampaign } from '@/model/campaign';

/** The time at which the campaign is sent, in ISO 8601. */
export function getCampaignsTimestamp(campaign?: Partial<ScheduledCampaign> | null): string {
  const { scheduling, scheduledAt } = campaign ?? {};
  const time = scheduling?.type === 'IMMEDIATELY' ? undefined : (scheduling?.value ?? scheduledAt);
  return (time ? new Date(time) : new Date()).toISOString();
}
