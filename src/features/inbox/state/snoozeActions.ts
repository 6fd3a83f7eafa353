import { RestApi } from '@/core/api/RestApi';
import { createAppThunk } from '@/core/store/store';
import { eraser, FETCH_CONVERSATIONS_NAME } from './eraser';
import type { InboxConversation } from './types';

const { snooze } = RestApi;
const forgetLists = () => eraser[FETCH_CONVERSATIONS_NAME].erase(true);

/** `fallback` is the conversation as it was before; `date` an ISO time. */
type SnoozeChange = { fallback: InboxConversation; date: string };

export const snoozeConversation = createAppThunk(
  'inbox/snoozeConversation',
  async ({ fallback, date }: SnoozeChange) => {
    const { data } = await snooze.markSnoozed(fallback.id, date);
    forgetLists();
    return data;
  },
);

/** `id` names the reminder, not the conversation; so in `removeSnooze`. */
export const updateSnooze = createAppThunk(
  'inbox/updateSnooze',
  async ({ id, date }: SnoozeChange & { id: string }) => {
    await snooze.update(id, date);
    forgetLists();
  },
);

export const removeSnooze = createAppThunk(
  'inbox/removeSnooze',
  async ({ id }: Pick<SnoozeChange, 'fallback'> & { id: string }) => {
    await snooze.delete(id);
    forgetLists();
  },
);
