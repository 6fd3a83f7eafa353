import { RestApi } from '@/core/api/RestApi';
import type { BatchedOperationValue } from '@/model/batchedOperation';
import type { ConversationLabel, ConversationStatusValue } from '@/model/conversation';
import type { Person } from '@/model/people';
import { toUpdateAssignStatusOperation } from '../logic/assignments';
import { createChange } from './createChange';

export type BatchChange = { ids: string[] };

export const getIds = ({ ids }: BatchChange) => ids;

export const updateConversationStatus = createChange(
  'inbox/updateConversationStatus',
  getIds,
  ({ inbox: { quickActions } }, { status }) => {
    const { horizontal, vertical } = quickActions;
    const names: Partial<Record<ConversationStatusValue, () => string>> = {
      SPAM: vertical.spam,
      ARCHIVED: vertical.delete,
      DONE: horizontal.done,
    };
    return (names[status] ?? horizontal.open)();
  },
  async ({ ids, status }: BatchChange & { status: ConversationStatusValue }) => {
    await RestApi.batchedActions.status({ status, conversationsIds: ids });
  },
);

export const updateConversationsReadStatus = createChange(
  'inbox/updateConversationReadStatus',
  getIds,
  ({ inbox }, { status }) => inbox.quickActions.vertical[status](),
  async ({ ids, status }: BatchChange & { status: 'read' | 'unread' }) => {
    const send = status === 'read' ? RestApi.batchedActions.markRead : RestApi.batchedActions.markUnread;
    await send({ conversationsIds: ids });
  },
);

export const toggleHighlight = createChange(
  'inbox/toggleHighlight',
  ({ id }) => [id],
  ({ inbox }, { highlighted }) => inbox.quickActions.vertical[highlighted ? 'highlight' : 'unhighlight'](),
  async ({ id, highlighted }: { id: string; highlighted: boolean }) => {
    await (highlighted ? RestApi.highlightConversation(id) : RestApi.unhighlightConversation(id));
  },
);

export const deleteConversations = createChange(
  'inbox/deleteConversations',
  getIds,
  ({ inbox }) => inbox.quickActions.vertical.hardDelete(),
  async ({ ids }: BatchChange) => {
    await RestApi.batchedActions.delete({ ids });
  },
);

export const moveConversations = createChange(
  'inbox/moveConversations',
  getIds,
  ({ inbox }) => inbox.moveToInbox.title(),
  async ({ ids, inbox }: BatchChange & { inbox: { id: string; name: string; hasAccess: boolean } }) => {
    await RestApi.batchedActions.inbox({ targetInboxId: inbox.id, conversationsIds: ids });
  },
);

/** An item to add to the conversations, or to remove from them. */
type Assigned<Item> = Item & { operation: BatchedOperationValue };

export const updateAssignedMembers = createChange(
  'inbox/updateAssignedMembers',
  getIds,
  ({ inbox }) => inbox.assignMembers.title(),
  async ({ ids, members }: BatchChange & { members: Assigned<Person>[] }) => {
    await RestApi.batchedActions.assignees(toUpdateAssignStatusOperation(members, ids));
  },
);

export const updateAssignedLabels = createChange(
  'inbox/updateAssignedLabels',
  getIds,
  ({ inbox }) => inbox.assignLabels.title(),
  async ({ ids, labels }: BatchChange & { labels: Assigned<ConversationLabel>[] }) => {
    await RestApi.batchedActions.labels(toUpdateAssignStatusOperation(labels, ids, 'labels'));
  },
);
