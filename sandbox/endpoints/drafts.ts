/*
 * Registers the endpoints that list, read, save and delete the drafts of the signed-in member. A
 * draft belongs to a slot made of member, group and key, where the key is either a conversation or
 * a contact handle with a channel. Saving looks up the slot with `findDraft` and replaces or
 * deletes what is there, so a slot holds one draft at a time. Stored records keep only ids of
 * files and templates, and `toDraft` fills in the details for each response.
 */
import { type Draft, type DraftKey, toSlot } from '../../src/model/draft';
import { getLightStringFromDocument } from '../../src/model/richText';
import { toStoredFile } from '../data/attachments';
import { fillDocument } from '../data/templates';
import { toRecipient } from '../data/toRecipient';
import type { DraftRecord, WorkspaceData } from '../data/world';
import type { Call, Endpoints } from '../server/api';
import { paged } from '../server/paged';
import { Refusal } from '../server/Refusal';
import { isDocumentEmpty, readDocument } from './documents';
import { find, findChannel, findConversation, findFile, findHandle } from './find';

/**
 * A conversation id takes precedence, and the other two parameters are then ignored. The channel
 * is checked here but the contact handle is not, so a draft can still be read or emptied when its
 * handle no longer exists.
 */
function readKey(call: Call): DraftKey {
  const conversationId = call.query.text('conversationId');
  if (conversationId) return { conversationId: findConversation(call, conversationId).id };
  const contactHandleId = call.query.needed('contactHandleId');
  const channelId = call.query.needed('channelId');
  return { contactHandleId, channelId: findChannel(call, channelId).id };
}

/**
 * Keys are separate objects for each request, so they are compared by their slot and not by
 * identity.
 */
const findDraft = ({ workspace, member }: Call, key: DraftKey, group: DraftRecord['group']) =>
  [...workspace.drafts.values()].find(
    (one) => one.memberId === member.id && one.group === group && toSlot(one.key) === toSlot(key),
  );

/** Reads the draft's content. Returns null if it is empty, which deletes the draft. */
function readBody(call: Call): DraftRecord['body'] | null {
  const { fields, workspace } = call;
  switch (fields.oneOf('type', ['TEXT_MESSAGE', 'WHATS_APP_TEMPLATE_MESSAGE', 'NOTE'])) {
    case 'TEXT_MESSAGE': {
      const payload = fields.textOrNull('payload') ?? '';
      const fileIds = fields.texts('fileIds').map((id) => findFile(call, id).id);
      // Text of spaces only counts as empty, but a file alone is enough to keep the draft.
      if (!payload.trim() && fileIds.length === 0) return null;
      return {
        type: 'TEXT_MESSAGE',
        payload,
        fileIds,
        subject: fields.textOrNull('subject'),
        replyTo: fields.textOrNull('replyTo'),
      };
    }
    // This case never returns null, so a template draft is not deleted by saving it with empty
    // values.
    case 'WHATS_APP_TEMPLATE_MESSAGE': {
      const headerFileId = fields.textOrNull('headerFileId');
      return {
        type: 'WHATS_APP_TEMPLATE_MESSAGE',
        templateId: find(workspace.templates, fields.text('templateId'), 'template').id,
        variableValues: fields.texts('variableValues'),
        headerFileId: headerFileId && findFile(call, headerFileId).id,
        dynamicUrlButtonSuffixes: fields.texts('dynamicUrlButtonSuffixes'),
      };
    }
    case 'NOTE': {
      const content = readDocument(fields, 'content');
      return isDocumentEmpty(content) ? null : { type: 'NOTE', content };
    }
  }
}

/**
 * Returns null if the template of a draft no longer exists, since there is then no text to show.
 * Callers must expect that.
 */
function toDraft(workspace: WorkspaceData, { id, group, lastModifiedAt, key, body }: DraftRecord): Draft | null {
  const shared = { id, group, lastModifiedAt, recipient: toRecipient(workspace, key) };
  if (body.type === 'NOTE') return { ...shared, ...body, payload: getLightStringFromDocument(body.content) };
  if (body.type === 'TEXT_MESSAGE') {
    const { fileIds, ...rest } = body;
    return {
      ...shared,
      ...rest,
      files: fileIds.flatMap((fileId) => workspace.files.get(fileId) ?? []).map(toStoredFile),
    };
  }
  const { templateId, ...rest } = body;
  const template = workspace.templates.get(templateId);
  return template ? { ...shared, ...rest, template, payload: fillDocument(template.body, body.variableValues) } : null;
}

export const drafts: Endpoints = (api) => {
  api.get('/v1/drafts', ({ workspace, member, query }) => {
    // ISO timestamps sort correctly as text, and comparing b with a puts the newest first. Drafts
    // without a template are dropped before paging, so they leave no gaps in a page.
    const own = [...workspace.drafts.values()]
      .filter((draft) => draft.memberId === member.id)
      .sort((a, b) => b.lastModifiedAt.localeCompare(a.lastModifiedAt))
      .flatMap((draft) => toDraft(workspace, draft) ?? []);
    return paged(own, query);
  });

  api.get('/v1/drafts/latest', (call) => {
    const group = call.query.neededOneOf('group', ['MESSAGE', 'NOTE']);
    const found = findDraft(call, readKey(call), group);
    return found ? toDraft(call.workspace, found) : null;
  });

  api.put('/v1/drafts', (call) => {
    const { workspace, member } = call;
    const key = readKey(call);
    const body = readBody(call);
    // Notes have a group of their own, so a conversation can hold a note draft and a message draft
    // side by side. Text and template messages share a group and replace each other.
    const group = call.fields.text('type') === 'NOTE' ? 'NOTE' : 'MESSAGE';
    const before = findDraft(call, key, group);
    if (!body) {
      // Emptying a slot that holds no draft is no error and also answers null.
      if (before) workspace.drafts.delete(before.id);
      return null;
    }
    // Without its contact, a draft could neither be listed with a name nor ever be sent.
    if ('contactHandleId' in key) findHandle(call, key.contactHandleId);
    // An existing draft keeps its id, so `set` below overwrites the old record and does not add a
    // second one for the slot.
    const id = before?.id ?? api.world.nextId('draft');
    const draft = { id, memberId: member.id, key, group, lastModifiedAt: new Date().toISOString(), body } as const;
    workspace.drafts.set(id, draft);
    return toDraft(workspace, draft);
  });

  api.put('/v1/drafts/deleted', ({ workspace, member, fields }) => {
    const ids = fields.texts('ids');
    // For an unknown id the left side is undefined, so it is treated like a colleague's draft. The
    // check covers the list before the first deletion.
    const foreign = ids.find((id) => workspace.drafts.get(id)?.memberId !== member.id);
    if (foreign) throw new Refusal(404, `You have no draft "${foreign}"`);
    for (const id of ids) workspace.drafts.delete(id);
    return undefined;
  });
};
