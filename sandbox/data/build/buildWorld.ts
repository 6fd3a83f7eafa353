/*
 * Builds the whole demo world in memory, one workspace for each company. Every workspace starts
 * empty and is filled by a chain of builders that share one scaffold, so each builder can use what
 * the earlier ones stored. Random numbers are seeded and the current time is passed in, which
 * keeps the draws repeatable. Invitations come last, because they need accounts and workspaces
 * that exist.
 */
import { companies } from '../material/companies';
import type { WorkspaceData, World } from '../world';
import { buildCampaigns } from './buildCampaigns';
import { buildContacts } from './buildContacts';
import { buildConversations } from './buildConversations';
import { buildDrafts } from './buildDrafts';
import { buildExtras } from './buildExtras';
import { buildMailPages } from './buildMailPages';
import { buildPeople } from './buildPeople';
import { buildTeamChat } from './buildTeamChat';
import { buildTemplates } from './buildTemplates';
import { buildWorkflows } from './buildWorkflows';
import { buildWorkspaceSetup } from './buildWorkspaceSetup';
import { createRandom } from './random';
import type { Scaffold } from './scaffold';

/**
 * Each kind has its own counter, so the first ids are "contact-1001" and "inbox-1001". The
 * counters serve all workspaces, which keeps ids unique across them. `createPhone` subtracts 1001
 * to get an index, so it depends on this start.
 */
function createIds() {
  const last = new Map<string, number>();
  return (kind: string) => {
    const number = (last.get(kind) ?? 1000) + 1;
    last.set(kind, number);
    return `${kind}-${number}`;
  };
}

/**
 * A function rather than a constant, so that no two workspaces share a map or list.
 */
const emptyWorkspace = (id: string, globalId: string, name: string): WorkspaceData => ({
  id,
  globalId,
  name,
  logoUrl: '',
  members: new Map(),
  inboxes: new Map(),
  channels: new Map(),
  labels: new Map(),
  contacts: new Map(),
  contactLists: new Map(),
  contactAttributes: new Map(),
  displayPreferences: [],
  conversations: new Map(),
  timelines: new Map(),
  noteDocuments: new Map(),
  templates: new Map(),
  drafts: new Map(),
  snoozePresets: [],
  files: new Map(),
  library: new Map(),
  reviewConfigs: new Map(),
  reviews: new Map(),
  campaigns: new Map(),
  workflows: new Map(),
  workflowRuns: new Map(),
  chats: new Map(),
  chatItems: new Map(),
});

export function buildWorld(size: 'normal' | 'large', now: number): World {
  const world: World = { accounts: new Map(), workspaces: new Map(), invitations: new Map(), nextId: createIds() };
  const isLarge = size === 'large';
  companies.forEach((company, index) => {
    const workspace = emptyWorkspace(world.nextId('workspace'), world.nextId('workspace-global'), company.name);
    world.workspaces.set(workspace.id, workspace);
    // The seed depends on the company's position: 4711 for the first, 4712 for the second. An
    // extra draw in one company leaves the random numbers of the next unchanged, but moving a
    // company changes its data.
    const scaffold: Scaffold = {
      world,
      workspace,
      company,
      random: createRandom(4711 + index),
      now,
      inboxIds: new Map(),
      channelIds: new Map(),
      labelIds: new Map(),
    };
    // All draw from the same random numbers. Add a new one at the end, or the data of those after it changes, and with it
    // what tests expect.
    buildWorkspaceSetup(scaffold);
    buildPeople(scaffold);
    buildContacts(scaffold, company.contacts * (isLarge ? 20 : 1));
    if (company.key === 'tannhof') buildMailPages(scaffold);
    // Conversations that exist already count towards the total: with 30 planned in the large size
    // and 4 present, 30 * 50 - 4 = 1496 are requested.
    buildConversations(scaffold, company.conversations * (isLarge ? 50 : 1) - workspace.conversations.size);
    buildTemplates(scaffold);
    buildDrafts(scaffold);
    buildTeamChat(scaffold);
    buildExtras(scaffold);
    // Runs are dealt to the contacts in the workspace, so this must follow `buildContacts`.
    buildWorkflows(scaffold);
    buildCampaigns(scaffold);
  });

  // Invite two demo users, each to a workspace to which they do not belong yet.
  const [, supervisor, user] = world.accounts.keys();
  // Maps keep the order of insertion, so these are the second and third workspaces, in the order
  // of `companies`. The first account and the first workspace are skipped.
  const [, living, workshop] = world.workspaces.keys();
  const invite = (accountId = '', workspaceId = '') => {
    const id = world.nextId('invitation');
    world.invitations.set(id, { id, accountId, workspaceId });
  };
  invite(supervisor, workshop);
  invite(user, living);
  return world;
}
