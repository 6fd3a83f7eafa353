import type { AppDispatch, RootState } from '@/core/store/store';
import { eraser, FETCH_CONVERSATIONS_NAME } from '@/features/inbox/state/eraser';
import { InboxListRefs } from '@/features/inbox/state/InboxListRefs';
import {
  addNewConversation,
  changeConversationStatus,
  removeConversation,
  updateConversationAssignedUsers,
  updateInbox,
  updateLabels,
} from '@/features/inbox/state/inbox';
import { getInboxById } from '@/features/inbox/state/inboxSelectors';
import { getInboxConversationById } from '@/features/inbox/state/selectors';
import { addSnoozeStatusActivityLogEntityToChat } from '@/features/timeline/state/chat';
import type { ActivityLogEntry } from '@/model/timeline';
import { prepareLayoutAnimation } from '@/platform/layoutAnimation';
import { refreshList } from './refreshList';
import type {
  AssigneesChangedEvent,
  ConversationStatusEvent,
  InboxChangedEvent,
  LabelsAssignedEvent,
  SnoozeEvent,
} from './types';

type GetState = () => RootState;

export const applyLabels = (event: LabelsAssignedEvent) => (dispatch: AppDispatch) => {
  prepareLayoutAnimation();
  dispatch(updateLabels(event));
};

export const applyAssignees = (event: AssigneesChangedEvent) => (dispatch: AppDispatch) => {
  dispatch(updateConversationAssignedUsers(event));
};

export const applyStatus = (event: ConversationStatusEvent) => (dispatch: AppDispatch, getState: GetState) => {
  eraser[FETCH_CONVERSATIONS_NAME].erase(true);
  const stored = getInboxConversationById(getState(), event.conversationId);
  if (!stored) return;
  InboxListRefs.get(event.status)?.prepareForLayoutAnimation?.();
  if (stored.status) InboxListRefs.get(stored.status)?.prepareForLayoutAnimation?.();
  dispatch(changeConversationStatus(event));
};

export const applyInboxChange =
  ({ conversationId: id, inboxId }: InboxChangedEvent) =>
  (dispatch: AppDispatch, getState: GetState) => {
    eraser[FETCH_CONVERSATIONS_NAME].erase(true);
    const inbox = getInboxById(getState(), inboxId);
    if (inbox?.accessAllowed === false) return void dispatch(removeConversation(id));
    dispatch(updateInbox({ id, inbox: { id: inboxId, name: inbox?.name ?? '' } }));
    dispatch(refreshList());
  };

export type SnoozeKind = Extract<ActivityLogEntry['timelineType'], `SNOOZE_${string}`>;

export const getSnoozeStatus = (kind: SnoozeKind) =>
  kind === 'SNOOZE_CREATED' || kind === 'SNOOZE_UPDATED' ? 'SNOOZED' : 'OPEN';

export const applySnooze =
  (timelineType: SnoozeKind, event: SnoozeEvent) => (dispatch: AppDispatch, getState: GetState) => {
    const { conversationId, snoozedUntil = null } = event;
    eraser[FETCH_CONVERSATIONS_NAME].erase(true);
    if (getInboxConversationById(getState(), conversationId))
      dispatch(addNewConversation({ id: conversationId, status: getSnoozeStatus(timelineType), snoozedUntil }));
    const activityLog = { timelineType, ...event } as ActivityLogEntry;
    dispatch(addSnoozeStatusActivityLogEntityToChat({ conversationId, activityLog }));
  };
