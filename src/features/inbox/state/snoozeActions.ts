import { RestApi } from '@/core/api/RestApi';
import { createChange } from './createChange';
import type { InboxConversation } from './types';

const { snooze } = RestApi;

/** `fallback` is the conversation as it was before; `date` an ISO time. */
type SnoozeChange = { fallback: InboxConversation; date: string };

const getOwnId = ({ fallback }: { fallback: InboxConversation }) => [fallback.id];

export const snoozeConversation = createChange(
  'inbox/snoozeConversation',
  getOwnId,
  ({ inbox }) => inbox.snooze.title(),
  async ({ fallback, date }: SnoozeChange) => (await snooze.markSnoozed(fallback.id, date)).data,
);

/** `id` names the reminder, not the conversation; so in `removeSnooze`. */
export const updateSnooze = createChange(
  'inbox/updateSnooze',
  getOwnId,
  ({ inbox }) => inbox.snooze.details.title(),
  async ({ id, date }: SnoozeChange & { id: string }) => {
    await snooze.update(id, date);
  },
);

export const removeSnooze = createChange(
  'inbox/removeSnooze',
  getOwnId,
  ({ inbox }) => inbox.snooze.details.title(),
  async ({ id }: Pick<SnoozeChange, 'fallback'> & { id: string }) => {
    await snooze.delete(id);
  },
);
