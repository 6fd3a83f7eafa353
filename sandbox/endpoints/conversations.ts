/*
 * Registers the endpoints that list conversations and change their read state, status, inbox,
 * assignees, labels and highlighting, or delete them. Requests for several conversations first
 * resolve all ids through `findConversations`, which throws on an unknown or hidden one, and only
 * then change record after record. Changes of status, inbox, assignees and labels are each passed
 * to `announce`, one call for each conversation. Assignee and label requests go through
 * `groupByConversation` first, because their bodies are organised by user or label.
 */
import { BatchedOperation } from '../../src/model/batchedOperation';
import type { UnreadConversation } from '../../src/model/conversation';
import { maySeeConversation } from '../data/access';
import { announce } from '../data/changes/Change';
import {
  changeAssignees,
  changeLabels,
  changeStatus,
  deleteConversations,
  markAsRead,
  markAsUnread,
  moveToInbox,
} from '../data/changes/conversationChanges';
import { toConversation } from '../data/conversations';
import type { ConversationRecord } from '../data/world';
import type { Call, Endpoints } from '../server/api';
import { paged } from '../server/paged';
import { Refusal } from '../server/Refusal';
import { records } from '../server/reader';
import { toMail } from './addresses';
import { findConversation, findConversations, findInbox } from './find';
import { selectConversations } from './selectConversations';
import { wakeDueConversations } from './snooze';

/** The request contains one element for each added or removed id. Combines them to one change for each conversation. */
function groupByConversation(call: Call, idName: 'userId' | 'labelId', isKnown: (id: string) => boolean) {
  // The key is the record object itself, so this relies on `findConversations` returning the
  // stored object each time. Adding "a" to c1 and c2 and removing "b" from c1 gives c1 `add: [a],
  // remove: [b]` and c2 `add: [a], remove: []`.
  const changes = new Map<ConversationRecord, { add: string[]; remove: string[] }>();
  for (const element of records(call.body)) {
    const id = element.text(idName);
    // Refusals are thrown while the changes are still being collected. The callers apply them only
    // after this function has returned, so a bad last element leaves all conversations untouched.
    if (!isKnown(id)) throw new Refusal(404, `"${idName}": there is no "${id}"`);
    const operation = element.oneOf('operation', [BatchedOperation.add, BatchedOperation.remove]);
    for (const record of findConversations(call, element.texts('conversationsIds'))) {
      const change = changes.get(record) ?? { add: [], remove: [] };
      changes.set(record, change);
      // `oneOf` admits only the two operations, so whatever is not "ADD" is a removal here. An id
      // that is named twice is also listed twice.
      change[operation === 'ADD' ? 'add' : 'remove'].push(id);
    }
  }
  return changes;
}

export const conversations: Endpoints = (api) => {
  api.get('/v6/conversations', (call) => {
    // This has to come before the selection, so that conversations whose snooze has just ended are
    // listed in their new state.
    wakeDueConversations(api, call.workspace);
    // Paging comes before the conversion, so only the records of the requested page are passed to
    // `toConversation`.
    const { items, page } = paged(selectConversations(call), call.query, 15);
    return { items: items.map((record) => toConversation(call.workspace, record)), page };
  });

  api.get('/v2/conversations/:id/', (call) => toConversation(call.workspace, findConversation(call, call.params.id)));

  api.get('/v1/conversations/unread', ({ workspace, member }) =>
    [...workspace.conversations.values()]
      .filter((record) => record.unreadCount > 0 && maySeeConversation(member, record))
      .map(
        ({ id, inboxId, status, highlighted, unreadCount, assignedUserIds }): UnreadConversation => ({
          id,
          inboxId,
          status,
          highlighted,
          unreadCount,
          assignedUserIds,
        }),
      ),
  );

  api.post('/v1/conversations/read', (call) => {
    // The loop evaluates `findConversations` once and completely before its first step, so a
    // refused id means that nothing was marked.
    for (const record of findConversations(call, call.fields.texts('conversationsIds')))
      markAsRead(call.workspace, record);
    return undefined;
  });

  api.post('/v1/conversations/unread', (call) => {
    for (const record of findConversations(call, call.fields.texts('conversationsIds')))
      markAsUnread(call.workspace, record);
    return undefined;
  });

  api.patch('/v1/conversations/status', (call) => {
    const { workspace, member, fields } = call;
    const status = fields.oneOf('status', ['OPEN', 'DONE', 'ARCHIVED', 'SPAM']);
    for (const record of findConversations(call, fields.texts('conversationsIds')))
      announce(api, workspace, changeStatus(workspace, record, status, member));
    return undefined;
  });

  api.put('/v1/conversations/inbox', (call) => {
    const { workspace, member, fields } = call;
    // The target is looked up before the loop, so an unknown inbox is refused with 404 before any
    // conversation moves.
    const { id: inboxId } = findInbox(call, fields.text('targetInboxId'));
    for (const record of findConversations(call, fields.texts('conversationsIds')))
      announce(api, workspace, moveToInbox(workspace, record, inboxId, member));
    return undefined;
  });

  api.put('/v2/conversations/assignees', (call) => {
    const { workspace, member } = call;
    // Only ids of workspace members are accepted, for removals as well as for additions.
    const changes = groupByConversation(call, 'userId', (id) => workspace.members.has(id));
    for (const [record, change] of changes)
      announce(api, workspace, changeAssignees(workspace, record, change, member));
    return undefined;
  });

  api.put('/v2/conversations/labels', (call) => {
    const { workspace, member } = call;
    // `workspace.labels` can hold entries of other types. They get the same 404 as an id that does
    // not exist.
    const changes = groupByConversation(call, 'labelId', (id) => workspace.labels.get(id)?.type === 'LABEL');
    for (const [record, change] of changes) announce(api, workspace, changeLabels(workspace, record, change, member));
    return undefined;
  });

  // Builds the handler for one fixed value: POST sets the flag and DELETE clears it, and repeating
  // either changes nothing more. The value is written straight to the stored record, without an
  // announcement.
  const highlight = (isHighlighted: boolean) => (call: Call) => {
    findConversation(call, call.params.id).highlighted = isHighlighted;
    return undefined;
  };
  api.post('/v1/conversations/:id/highlight', highlight(true));
  api.delete('/v1/conversations/:id/highlight', highlight(false));

  api.put('/v3/conversations/deleted', (call) => {
    const ids = call.fields.texts('ids');
    // Called only for its checks: an empty list gives 400, an unknown id 404 and a hidden
    // conversation 403, all before the deletion.
    findConversations(call, ids);
    deleteConversations(call.workspace, ids);
    return undefined;
  });

  api.post('/v2/conversations/:id/export', (call) => {
    // This handler only checks the request. The values it reads are not used further, and no
    // record changes.
    findConversation(call, call.params.id);
    const { fields } = call;
    toMail(fields.text('email'));
    fields.oneOf('method', ['EMAIL']);
    // Both times are optional, so each is read as a time only if it is present.
    for (const name of ['from', 'to']) if (fields.textOrNull(name) !== null) fields.time(name);
    return undefined;
  });
};
