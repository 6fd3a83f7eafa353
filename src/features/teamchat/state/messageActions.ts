import { createAction } from '@reduxjs/toolkit';
import type { ByActor } from '@/core/api/createHttpClient';
import { RestApi } from '@/core/api/RestApi';
import { inTurn } from '@/core/store/inTurn';
import { createAppThunk } from '@/core/store/store';
import type { TeamMember } from '@/core/store/team/team';
import type { TimelineLoad } from '@/core/store/timelines';
import type { TeamchatMessageRequest, TeamchatTimelineItem, TimelineDeleteEvent } from '@/model/teamChat';

// Several slices handle these actions. To avoid circular imports this file must import no slice.

function requireId(id: unknown): asserts id {
  if (!id) throw new Error('Id is required');
}

export const getChatTimeline = createAppThunk(
  'v2teamchat/getChatTimeline',
  async ({ id, page, size }: TimelineLoad, { signal }) => {
    requireId(id);
    const { data } = await RestApi.teamchat.getChatTimeline({ id, page, size, signal });
    return data;
  },
);

export const getThreadTimeline = createAppThunk(
  'v2teamchat/getThreadTimeline',
  async ({ id, page, size }: TimelineLoad, { signal }) => {
    requireId(id);
    const { data } = await RestApi.teamchat.getThreadTimeline({ id, page, size, signal });
    return data;
  },
);

export const getAttachments = createAppThunk(
  'v2teamchat/getChatAttachments',
  async ({ id, page, size }: TimelineLoad) => {
    requireId(id);
    const { data } = await RestApi.teamchat.getChatAttachments({ id, page, size });
    return data;
  },
);

async function post(request: TeamchatMessageRequest, by?: ByActor): Promise<TeamchatTimelineItem> {
  const { data } = await RestApi.teamchat.sendTeamchatMessage(request, by);
  return data;
}

// The next four only send: their callers, `sendUnsentChatMessage` and `share`, handle the failures. What is sent to a chat
// also needs an `addCreation` in `chats.ts`: without it, it shows only when its live event arrives.

type NewMessage = ByActor & { chatId: string; text: string; fileIds?: string[] };

export const sendTeamchatMessage = createAppThunk(
  'v2teamchat/sendTeamchatMessage',
  ({ chatId, text, fileIds = [], actor }: NewMessage) =>
    post({ receiver: { chatId }, payload: { type: 'MESSAGE', text, attachments: fileIds } }, { actor }),
);

/** `threadId` is the id of the thread's first message. */
type NewReply = NewMessage & { threadId: string };

export const sendThreadMessage = createAppThunk(
  'v2teamchat/sendThreadMessage',
  ({ threadId, text, fileIds = [], actor }: NewReply) =>
    post({ receiver: { messageId: threadId }, payload: { type: 'MESSAGE', text, attachments: fileIds } }, { actor }),
);

type Share = {
  chatId: string;
  /** The note sent with it. */
  message?: string;
};

export const shareMessage = createAppThunk(
  'v2teamchat/shareMessage',
  ({ chatId, messageId, message: text }: Share & { messageId: string }) =>
    post({ receiver: { chatId }, payload: { type: 'INBOX_SHARED_MESSAGE', inboxMessageId: messageId, text } }),
);

export const shareConversation = createAppThunk(
  'v2teamchat/shareConversation',
  ({ chatId, conversationId: inboxConversationId, message: text }: Share & { conversationId: string }) =>
    post({ receiver: { chatId }, payload: { type: 'INBOX_SHARED_CONVERSATION', inboxConversationId, text } }),
);

type Edit = {
  /** The id of the chat or, for a reply, that of the thread. */
  chatId: string;
  id: string;
  text?: string;
};

export const editTeamchatMessage = createAppThunk(
  'v2teamchat/editTeamchatMessage',
  async ({ chatId, id, text = '' }: Edit): Promise<TeamchatTimelineItem> => {
    requireId(chatId);
    const { data } = await inTurn([id], () => RestApi.teamchat.editTeamchatMessages({ id, text }));
    return data;
  },
);

type Deletion = {
  /** The id of the chat or, for replies, that of the thread. */
  id: string;
  ids: string[];
  /** The ids of their files. Not needed for replies, whose files are in no list. */
  fileIds?: string[];
  /** For replies only: the id of the chat. */
  chatId?: string;
};

export const deleteMessage = createAppThunk('v2teamchat/deleteMessage', async ({ ids }: Deletion) => {
  requireId(ids.length);
  await inTurn(ids, () => RestApi.teamchat.deleteTeamchatMessages({ ids }));
});

/** A live event: a reply was deleted. */
export const deleteThreadMessage = createAction<TimelineDeleteEvent>('thread/deleteThreadMessage');

type Reaction = {
  /** The id of the chat or, for a reply, that of the thread. */
  id: string;
  messageId: string;
  emojiUnicode: string;
  /** The signed-in user. */
  member: Partial<TeamMember>;
};

const createReaction = (name: string, operation: 'ADDED' | 'REMOVED') =>
  createAppThunk(`v2teamchat/${name}`, async ({ messageId, emojiUnicode }: Reaction) => {
    requireId(messageId);
    await inTurn([messageId], () =>
      RestApi.teamchat.reactToTeamchatMessage({ id: messageId, operation, emojiUnicode }),
    );
  });

export const addReaction = createReaction('addReaction', 'ADDED');
export const removeReaction = createReaction('removeReaction', 'REMOVED');

type Reading = {
  /** The id of the newest item. All items before it are marked as read too. */
  id: string;
  chatId: string;
  threadId?: string;
};

export const readMessage = createAppThunk('v2teamchat/readMessage', async ({ id, chatId }: Reading) => {
  requireId(chatId && id);
  await RestApi.teamchat.readTeamchatMessage({ id });
});
