import { addChatEffect } from '@/core/unread/unread';
import {
  archiveChat,
  deleteChat,
  readAllThreadMessages,
  removeMembersFromGroup,
  updateGroupMembers,
} from './chatActions';
import { readMessage } from './messageActions';

// What users do, as far as it changes what counts as unread.

// Whoever reads a thread has not read what else is new in its chat.
addChatEffect(readMessage, { getIds: ({ chatId, threadId }) => [threadId ?? chatId], apply: () => null });
addChatEffect(readAllThreadMessages, {
  getIds: (_, { ids, entities }) => ids.filter((id) => entities[id]?.type === 'THREAD'),
  apply: () => null,
});

const removal = { getIds: ({ id }: { id: string }) => [id], apply: () => null };
addChatEffect(archiveChat, removal);
addChatEffect(deleteChat, removal);
const departure = {
  getIds: ({ id, isUserRemoved }: { id: string; isUserRemoved?: boolean }) => (isUserRemoved ? [id] : []),
  apply: () => null,
};
addChatEffect(removeMembersFromGroup, departure);
addChatEffect(updateGroupMembers, departure);
