/*
 * Lists, reads, reschedules and deletes the campaigns that are still waiting for their time. The
 * handlers for listing, reading and rescheduling are created once per generation, so that both
 * share their logic and differ only in the form that `toCampaign` returns. No field marks a
 * campaign as sent: comparing `scheduledAt` with the clock decides it at every request.
 */
import type { ScheduledCampaign } from '../../src/model/campaign';
import { getDocumentFromString } from '../../src/model/richText';
import type { CampaignRecord, WorkspaceData } from '../data/world';
import type { Call, Endpoints } from '../server/api';
import { paged } from '../server/paged';
import { Refusal } from '../server/Refusal';
import { find } from './find';

/** Older and newer endpoints return the same campaign in different forms. */
type Generation = 'old' | 'new';

function toCampaign(workspace: WorkspaceData, record: CampaignRecord, generation: Generation): ScheduledCampaign {
  const { id, name, createdAt, scheduledAt, createdById, receivers, template, values, urlSuffix } = record;
  const author = workspace.members.get(createdById);
  const fileUrl = template.header?.exampleFile?.fileUrl;
  const file = fileUrl ? { absoluteFileUrl: fileUrl } : null;
  // The record keeps the suffix as plain text, but clients receive a rich text document. An empty
  // suffix becomes null in the old form and an empty list in the new one.
  const suffix = urlSuffix ? getDocumentFromString(urlSuffix) : null;
  return {
    id,
    name,
    createdAt,
    scheduledAt,
    createdBy: author
      ? {
          firstName: author.firstName,
          lastName: author.lastName,
          profilePictureUrl: author.profilePicture ?? '',
        }
      : null,
    funnel: { total: receivers },
    ...(generation === 'new'
      ? {
          scheduling: { type: 'SCHEDULED', value: scheduledAt },
          content: {
            template,
            templateHeaderFile: file,
            wildcardValues: values,
            dynamicUrlButtonSuffixes: suffix ? [suffix] : [],
          },
        }
      : {
          templateData: {
            whatsAppTemplateMessageMetadataDTO: { template, attachment: file },
            wildcardValues: values,
          },
          dynamicUrlButtonSuffix: suffix,
        }),
  };
}

/**
 * A campaign whose time is exactly now no longer counts as waiting.
 */
const isWaiting = ({ scheduledAt }: CampaignRecord) => Date.parse(scheduledAt) > Date.now();

/**
 * Reading, rescheduling and deleting all go through here, so a sent campaign is refused with 409
 * in each case.
 */
function findWaiting({ workspace }: Call, id: string): CampaignRecord {
  const record = find(workspace.campaigns, id, 'campaign');
  if (!isWaiting(record)) throw new Refusal(409, 'This campaign has already been sent');
  return record;
}

export const campaigns: Endpoints = (api) => {
  const list = (generation: Generation) => (call: Call) => {
    // Only checked: the sandbox has no other campaigns.
    call.query.oneOf('status', ['SCHEDULED']);
    // Filters before paging, so that sent campaigns take up no places on a page.
    const { items, page } = paged([...call.workspace.campaigns.values()].filter(isWaiting), call.query);
    return { items: items.map((record) => toCampaign(call.workspace, record, generation)), page };
  };
  const read = (generation: Generation) => (call: Call) =>
    toCampaign(call.workspace, findWaiting(call, call.params.id), generation);
  const reschedule = (generation: Generation) => (call: Call) => {
    const { fields, params, workspace } = call;
    if (fields.text('id') !== params.id) throw new Refusal(400, '"id" differs from the address');
    if (fields.flag('returnToDraft')) throw new Refusal(400, '"returnToDraft": there are no drafts here');
    // Comes before the assignment, since a new time would otherwise turn a sent campaign into a
    // waiting one.
    const record = findWaiting(call, params.id);
    record.scheduledAt = fields.time('scheduledAt');
    return toCampaign(workspace, record, generation);
  };
  const remove = (call: Call) => {
    const ids = call.query.list('campaignIds');
    if (ids.length === 0) throw new Refusal(400, 'No campaign was named');
    // `map` looks up all campaigns before the loop deletes the first. If the second of two ids
    // belongs to a sent campaign, the first campaign stays as well. An id that is named twice does
    // no harm, because deleting a missing key has no effect.
    for (const { id } of ids.map((id) => findWaiting(call, id))) call.workspace.campaigns.delete(id);
    return undefined;
  };

  api.get('/v2/campaigns', list('old'));
  api.get('/v1/campaigns/:id', read('old'));
  api.patch('/v1/campaigns/:id', reschedule('old'));
  api.delete('/v1/campaigns/delete', remove);

  api.get('/v5/campaigns', list('new'));
  api.get('/v5/campaigns/:id', read('new'));
  api.post('/v5/campaigns/:id/reschedule', reschedule('new'));
  api.delete('/v5/campaigns/delete', remove);
};
