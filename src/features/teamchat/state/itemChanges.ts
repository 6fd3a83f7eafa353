import type { ActionReducerMapBuilder, Draft } from '@reduxjs/toolkit';
import { uncountReplies } from './countReply';
import { addReaction, deleteMessage, editTeamchatMessage, readMessage, removeReaction } from './messageActions';
import { react, type TeamchatTimelines, timelines, toDeleted } from './timelines';

/** Reading says nothing of these. */
const KEPT_UNREAD = ['MEMBERS_CHANGED', 'DELETED_THREAD_PARENT'];

/**
 * What users do to single items. The actions name the chat or the thread that holds them, and change nothing in the slice
 * that holds the others. Call it after the cases of the slice.
 */
export function addItemChanges(builder: ActionReducerMapBuilder<TeamchatTimelines>, holder: 'chat' | 'thread') {
  const find = (state: Draft<TeamchatTimelines>, id?: string) => (id ? state[id]?.items : undefined);
  const isChat = holder === 'chat';

  timelines.addChange(builder, editTeamchatMessage, (state, { chatId }) => find(state, chatId), {
    getIds: ({ id }) => [id],
    // Until the platform tells when it was, any time marks the text as changed.
    apply: ({ editedAt, createdAt }, { text = '' }) => ({ text, editedAt: editedAt ?? createdAt }),
    confirm: (_, item) => item && { text: item.text, editedAt: item.editedAt },
  });

  for (const [change, operation] of [
    [addReaction, 'ADDED'],
    [removeReaction, 'REMOVED'],
  ] as const)
    timelines.addChange(builder, change, (state, { id }) => find(state, id), {
      getIds: ({ messageId }) => [messageId],
      apply: (item, { emojiUnicode, member }) => react(item, { emojiUnicode, operation, user: member }),
    });

  // A deleted reply changes the message that it answers, too. That one stands in the chat.
  timelines.addChange(builder, deleteMessage, (state, { id, chatId }) => find(state, isChat ? (chatId ?? id) : id), {
    getIds: ({ id, ids = [], chatId }) => (isChat && chatId ? [id] : ids),
    apply: (item, { ids }) => (ids.includes(item.id) ? toDeleted(item) : uncountReplies(item, ids)),
  });

  // Whoever reads a thread has not read what else is new in its chat.
  timelines.addChange(builder, readMessage, (state, arg) => find(state, isChat ? arg.chatId : arg.threadId), {
    getIds: ({ threadId }, { ids, entities }) =>
      isChat && threadId
        ? [threadId]
        : ids.filter((id) => entities[id]?.isUnread && !KEPT_UNREAD.includes(entities[id].type)),
    apply: ({ id, replies }, { threadId }) =>
      id === threadId ? { replies: replies && { ...replies, unread: 0 } } : { isUnread: false },
  });
}
