import { RestApi } from '@/core/api/RestApi';
import { createChange } from './createChange';

const { snooze } = RestApi;

type Reminder = { conversationId: string /** The id of the reminder, not of the conversation. */; id: string };
/** An ISO time. */
type Moment = { date: string };

const getIds = ({ conversationId }: { conversationId: string }) => [conversationId];

export const snoozeConversation = createChange(
  'inbox/snoozeConversation',
  getIds,
  ({ inbox }) => inbox.snooze.title(),
  async ({ conversationId, date }: Omit<Reminder, 'id'> & Moment) =>
    (await snooze.markSnoozed(conversationId, date)).data,
);

export const updateSnooze = createChange(
  'inbox/updateSnooze',
  getIds,
  ({ inbox }) => inbox.snooze.details.title(),
  async ({ id, date }: Reminder & Moment) => {
    await snooze.update(id, date);
  },
);

export const removeSnooze = createChange(
  'inbox/removeSnooze',
  getIds,
  ({ inbox }) => inbox.snooze.details.title(),
  async ({ id }: Reminder) => {
    await snooze.delete(id);
  },
);
