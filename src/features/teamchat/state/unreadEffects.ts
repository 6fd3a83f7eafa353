import { addChatEffect } from '@/core/unread/unread';
import {
  archiveChat,
  deleteChat,
  readAllThreadMessages,
  removeMembersFromGroup,
  updateGroupMembers,
} from './chatActions';
import { readMessage } from './messageActions';

// Actions of the user that change the unread counts. They show at once, before the platform has answered.

// Reading a thread does not mark other messages of the chat as read.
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
