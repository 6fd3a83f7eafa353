import { getSignedInUserIds, isUserLimited } from '@/core/store/account/selectors';
import { getConversationDetails } from '@/features/inbox/state/actions';
import { getAppliedFilters, getCurrentSortByFilter } from '@/features/inbox/state/filterSelectors';
import {
  addNewConversation,
  changeConversationStatus,
  removeConversation,
  updateConversationAssignedUsers,
  updateInbox,
  updateLabels,
} from '@/features/inbox/state/inbox';
import { getInboxById } from '@/features/inbox/state/inboxSelectors';
import { refreshList } from '@/features/inbox/state/refreshList';
import { getInboxConversationById, getToldConversation } from '@/features/inbox/state/selectors';
import type { InboxConversation } from '@/features/inbox/state/types';
import { addSnoozeStatusActivityLogEntityToChat } from '@/features/timeline/state/chat';
import type { ActivityLogEntry } from '@/model/timeline';
import { prepareLayoutAnimation } from '@/platform/layoutAnimation';
import type { LiveChange } from '../liveQueue';
import type {
  AssigneesChangedEvent,
  ConversationStatusEvent,
  InboxChangedEvent,
  LabelsAssignedEvent,
  SnoozeEvent,
} from './types';

export const applyLabels =
  (event: LabelsAssignedEvent): LiveChange =>
  (dispatch) => {
    prepareLayoutAnimation();
    dispatch(updateLabels(event));
  };

export const applyAssignees =
  (event: AssigneesChangedEvent): LiveChange =>
  (dispatch, getState) => {
    dispatch(updateConversationAssignedUsers(event));
    const { conversationId: id, users = [] } = event;
    const state = getState();
    const isOwn = users.some((user) => user.id === getSignedInUserIds(state).id);
    // Limited users see only their own conversations, and get no events of the others. So ask whether they still have
    // this one; if not, it is removed. The event alone does not tell: it may be older than a new assignment to them.
    if (!isOwn && isUserLimited(state) && getInboxConversationById(state, id))
      void dispatch(getConversationDetails(id));
  };

/**
 * Whether only the last activity of the conversation is known, from a note or an update of a message. With a status the
 * lists would show it, but without a name, so load its details instead. Do so even if they are loading already: that
 * answer can be older than the event.
 */
const isFragment = ({ status }: InboxConversation) => !status;

export const applyStatus =
  (event: ConversationStatusEvent): LiveChange =>
  (dispatch, getState) => {
    const stored = getInboxConversationById(getState(), event.conversationId);
    if (stored && isFragment(stored)) void dispatch(getConversationDetails(stored.id));
    else dispatch(changeConversationStatus(event));
  };

export const applyInboxChange =
  ({ conversationId: id, inboxId }: InboxChangedEvent): LiveChange =>
  (dispatch, getState) => {
    const inbox = getInboxById(getState(), inboxId);
    if (inbox?.accessAllowed === false) return void dispatch(removeConversation(id));
    dispatch(updateInbox({ id, inbox: { id: inboxId, name: inbox?.name ?? '' } }));
    void dispatch(refreshList());
  };

type SnoozeKind = Extract<ActivityLogEntry['timelineType'], `SNOOZE_${string}`>;

const getSnoozeStatus = (kind: SnoozeKind) =>
  kind === 'SNOOZE_CREATED' || kind === 'SNOOZE_UPDATED' ? 'SNOOZED' : 'OPEN';

/** The event tells only the time. A new reminder has another id than the stored one; it is loaded when it is needed. */
function toReminder(kind: SnoozeKind, snoozedUntil: string | null, stored: InboxConversation['snoozeReminder']) {
  if (!stored) return stored;
  // Without an id and a time: the next reminder can have the same time.
  if (getSnoozeStatus(kind) === 'OPEN') return { status: kind === 'SNOOZE_EXPIRED' ? 'DONE' : 'CANCELED' } as const;
  if (!snoozedUntil || stored.snoozeReminderAt === snoozedUntil) return stored;
  return kind === 'SNOOZE_UPDATED' ? { ...stored, snoozeReminderAt: snoozedUntil } : null;
}

export const applySnooze =
  (timelineType: SnoozeKind, event: SnoozeEvent): LiveChange =>
  (dispatch, getState) => {
    const { conversationId, snoozedUntil = null, timestamp } = event;
    const status = getSnoozeStatus(timelineType);
    const stored = getToldConversation(getState(), conversationId);
    if (stored && isFragment(stored)) void dispatch(getConversationDetails(conversationId));
    else if (stored) {
      const { type, text = null, payload = text } = stored.lastActivity ?? {};
      // A reminder that is due counts as the last activity, so the conversation moves to the top.
      const lastActivity = { type: 'SNOOZE_EXPIRED', snoozeExpiredAt: timestamp, payload } as const;
      const isDue = timelineType === 'SNOOZE_EXPIRED' && stored.lastActivity?.snoozeExpiredAt !== timestamp;
      const snoozeReminder = toReminder(timelineType, snoozedUntil, stored.snoozeReminder);
      const activity = isDue && { lastActivity };
      dispatch(addNewConversation({ id: conversationId, status, snoozedUntil, snoozeReminder, ...activity }));
      // The row now shows the last message. If a note came after it, only the platform knows its text.
      if (isDue && type === 'NOTE') void dispatch(getConversationDetails(conversationId));
    } else dispatch(changeConversationStatus({ conversationId, status }));
    // Load the list if the conversation is unknown, or if only the platform knows its position in the chosen sorting.
    const isUnplaced = !stored || getCurrentSortByFilter(getState()) !== 'NEWEST';
    if (isUnplaced && getAppliedFilters(getState()).status === status) void dispatch(refreshList());
    const activityLog = { timelineType, ...event } as ActivityLogEntry;
    dispatch(addSnoozeStatusActivityLogEntityToChat({ conversationId, activityLog }));
  };
