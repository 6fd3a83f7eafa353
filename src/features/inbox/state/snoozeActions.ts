import { RestApi } from '@/core/api/RestApi';
import { createChange } from './createChange';

type Reminder = {
  conversationId: string;
  /** The id of the reminder, not of the conversation. */
  id: string;
};
/** An ISO time. */
type Moment = { date: string };

export const getConversationIds = ({ conversationId }: { conversationId: string }) => [conversationId];

export const snoozeConversation = createChange(
  'inbox/snoozeConversation',
  getConversationIds,
  ({ inbox }) => inbox.snooze.title(),
  async ({ conversationId, date }: Omit<Reminder, 'id'> & Moment) =>
    (await RestApi.snooze.markSnoozed(conversationId, date)).data,
);

export const updateSnooze = createChange(
  'inbox/updateSnooze',
  getConversationIds,
  ({ inbox }) => inbox.snooze.details.title(),
  async ({ id, date }: Reminder & Moment) => {
    await RestApi.snooze.update(id, date);
  },
);

export const removeSnooze = createChange(
  'inbox/removeSnooze',
  getConversationIds,
  ({ inbox }) => inbox.snooze.details.title(),
  async ({ id }: Reminder) => {
    await RestApi.snooze.delete(id);
  },
);
