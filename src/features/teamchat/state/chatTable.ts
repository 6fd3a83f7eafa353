import { isForbidden, NotFoundError } from '@/core/api/errors';
import type { createRecords, Records } from '@/core/store/records';
import type { PagedResponse } from '@/model/page';
import type { V2Chat } from '@/model/teamChat';

type ChatRecords = ReturnType<typeof createRecords<V2Chat>>;

/** Stores a complete list of chats. A chat that is missing in it was deleted, or the user is no longer a member. */
export function answerList(
  chats: ChatRecords,
  table: Records<V2Chat>,
  requestId: string,
  { items, page }: PagedResponse<V2Chat>,
) {
  const answered = new Set(items.map(({ id }) => id));
  const isGone = (id: string) => !answered.has(id) && !chats.isNews(table, requestId, id);
  if (page.next === null) for (const id of chats.read(table).ids.filter(isGone)) chats.remove(table, id);
  chats.answer(table, requestId, items);
}

/** Whether the chat does not exist or the user has no access to it any more. */
export const isLost = (failure: unknown) => failure instanceof NotFoundError || isForbidden(failure);
