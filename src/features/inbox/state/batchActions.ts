import { RestApi } from '@/core/api/RestApi';
import { createAppThunk } from '@/core/store/store';
import type { BatchedOperationValue } from '@/model/batchedOperation';
import type { ConversationLabel, ConversationStatusValue } from '@/model/conversation';
import type { Person } from '@/model/people';
import { toUpdateAssignStatusOperation } from '../logic/assignments';
import { eraser, FETCH_CONVERSATIONS_NAME } from './eraser';
import type { InboxConversation } from './types';

const { batchedActions, highlightConversation, unhighlightConversation } = RestApi;
const forgetLists = () => eraser[FETCH_CONVERSATIONS_NAME].erase(true);

/** `fallback` holds the conversations as they were before: a refusal puts back what the change had touched. */
export type BatchChange = { ids: string[]; fallback: (InboxConversation | undefined)[] };

export const updateConversationStatus = createAppThunk(
  'inbox/updateConversationStatus',
  async ({ ids, status }: BatchChange & { status: ConversationStatusValue }) => {
    await batchedActions.status({ status, conversationsIds: ids });
    forgetLists();
  },
);

export const updateConversationsReadStatus = createAppThunk(
  'inbox/updateConversationReadStatus',
  async ({ ids, status }: BatchChange & { status: 'read' | 'unread' }) => {
    const send = status === 'read' ? batchedActions.markRead : batchedActions.markUnread;
    await send({ conversationsIds: ids });
    forgetLists();
  },
);

export const toggleHighlight = createAppThunk(
  'inbox/toggleHighlight',
  async ({ id, fallback }: { id: string; fallback?: InboxConversation }) => {
    await (fallback?.highlighted ? unhighlightConversation(id) : highlightConversation(id));
    forgetLists();
  },
);

export const deleteConversations = createAppThunk('inbox/deleteConversations', async ({ ids }: BatchChange) => {
  await batchedActions.delete({ ids });
  forgetLists();
});

export const moveConversations = createAppThunk(
  'inbox/moveConversations',
  async ({ ids, inbox }: BatchChange & { inbox: { id: string; name: string; hasAccess?: boolean } }) => {
    await batchedActions.inbox({ targetInboxId: inbox.id, conversationsIds: ids });
    forgetLists();
  },
);

export type Assigned<Item> = Item & { operation: BatchedOperationValue };
/** `assignees` tells for each conversation what it has after the change. */
type Assignment<Item> = BatchChange & { assignees: Record<string, Item[]>; clear?: boolean };

export const updateAssignedMembers = createAppThunk(
  'inbox/updateAssignedMembers',
  async ({ ids, members }: Assignment<Person> & { members: Assigned<{ id: string }>[] }) => {
    await batchedActions.assignees(toUpdateAssignStatusOperation(members, ids));
    forgetLists();
  },
);

export const updateAssignedLabels = createAppThunk(
  'inbox/updateAssignedLabels',
  async ({ ids, labels }: Assignment<ConversationLabel> & { labels: Assigned<{ id: string }>[] }) => {
    await batchedActions.labels(toUpdateAssignStatusOperation(labels, ids, 'labels'));
    forgetLists();
  },
);
