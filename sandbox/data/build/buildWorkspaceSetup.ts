/*
 * Creates the parts of a workspace that later builders refer to, and records their generated ids
 * in the maps of the scaffold. Other builders find an inbox by its key there, so this has to run
 * before them. The order inside matters too: channels look up their inbox and labels look up their
 * folder, so both targets are created first.
 */
import { addDemoFile } from '../files/addDemoFile';
import { DAY, type Scaffold, toTime } from './scaffold';

/** Adds what an administrator sets up first: inboxes, channels, labels, contact lists and the logo. */
export function buildWorkspaceSetup({ world, workspace, company, inboxIds, channelIds, labelIds, now }: Scaffold) {
  for (const { key, name } of company.inboxes) {
    const id = world.nextId('inbox');
    inboxIds.set(key, id);
    workspace.inboxes.set(id, { id, name, mutedBy: new Set() });
  }
  for (const { key, inbox, name, type, configuration, address } of company.channels) {
    const id = world.nextId('channel');
    channelIds.set(key, id);
    const isMail = type === 'MAIL';
    // The address goes to the field that fits the type: a WhatsApp number fills two fields, an SMS
    // number one, and a mail address `email`. For other types it is not stored.
    workspace.channels.set(id, {
      id,
      name,
      inboxId: inboxIds.get(inbox) ?? '',
      type,
      channelConfigurationType: configuration ?? type,
      displayPhoneNumber: type === 'WHATS_APP' ? address : null,
      phoneNumber: type === 'WHATS_APP' ? address : null,
      mobileNumber: type === 'SMS' ? address : null,
      redirectNumber: null,
      username: isMail ? company.name : null,
      email: isMail ? address : null,
      internalMailAddress: isMail ? `${key}@in.sandbox.example` : null,
    });
  }
  // Folders live in the same map as labels and differ by `type`. Their ids stay local, so
  // `labelIds` holds real labels only.
  const folderIds = new Map<string, string>();
  for (const name of company.folders) {
    const id = world.nextId('folder');
    folderIds.set(name, id);
    workspace.labels.set(id, { id, name, color: '#8A94A6', type: 'FOLDER', parentId: null });
  }
  for (const { name, color, folder } of company.labels) {
    const id = world.nextId('label');
    labelIds.set(name, id);
    // A label without a folder, or with an unknown one, ends up at the top level with a null
    // parent.
    workspace.labels.set(id, { id, name, color, type: 'LABEL', parentId: folderIds.get(folder ?? '') ?? null });
  }
  for (const name of company.lists) {
    const id = world.nextId('list');
    workspace.contactLists.set(id, { id, name });
  }
  // The id comes from the company's key, not from the counters, so it does not shift other ids.
  const logo = addDemoFile(workspace, {
    id: `logo-${company.key}`,
    name: `${company.key}.png`,
    createdAt: toTime(now - 900 * DAY),
    look: 'logo',
  });
  workspace.logoUrl = logo.fileUrl;
}
