/*
 * Fills a workspace with the campaigns planned for its company. Each plan names its template by
 * title, so the templates and members must exist before; otherwise an error stops the build.
 */
import type { ProsemirrorNode } from '../../../src/model/richText';
import { campaigns } from '../material/campaigns';
import { DAY, HOUR, type Scaffold, toTime } from './scaffold';

/** Fields that do not depend on the recipient are filled in by the campaign. */
function toCampaignBody(node: ProsemirrorNode): ProsemirrorNode {
  // An identifier that starts with "contact" is kept, as its value differs per recipient. Any
  // other variable becomes "wildcard", at every depth of the text.
  const isOwn = node.type === 'variable' && !String(node.attrs?.identifier).startsWith('contact');
  return {
    ...node,
    ...(isOwn && { attrs: { ...node.attrs, identifier: 'wildcard' } }),
    ...(node.content && { content: node.content.map(toCampaignBody) }),
  };
}

/** Adds scheduled messages to many recipients. */
export function buildCampaigns({ world, workspace, company, now }: Scaffold) {
  const members = [...workspace.members.values()];
  campaigns[company.key].forEach(({ template: title, at: [days, hour], urlSuffix = '', ...plan }, index) => {
    const template = [...workspace.templates.values()].find((one) => one.type === 'WHATS_APP' && one.title === title);
    // Authors rotate among the first three members, or fewer if there are fewer. Without members
    // the index is NaN, so the check below throws.
    const author = members[index % Math.min(3, members.length)];
    if (!template || !author) throw new Error(`The campaign "${plan.name}" has no template or author`);
    const id = world.nextId('campaign');
    // Times are relative to `now`: the third campaign (index 2) was created 3 days and 2 hours
    // ago. Negative `days` put the sending in the past, at the full `hour` of local time.
    workspace.campaigns.set(id, {
      id,
      ...plan,
      urlSuffix,
      template: { ...template, body: toCampaignBody(template.body) },
      createdById: author.id,
      createdAt: toTime(now - (index + 1) * DAY - index * HOUR),
      scheduledAt: toTime(new Date(now + days * DAY).setHours(hour, 0, 0, 0)),
    });
  });
}
