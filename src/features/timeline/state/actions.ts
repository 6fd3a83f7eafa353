import type { ByActor, CacheOption } from '@/core/api/createHttpClient';
import { RestApi } from '@/core/api/RestApi';
import { inTurn } from '@/core/store/inTurn';
import { createAppThunk } from '@/core/store/store';
import type { BatchedOperationValue } from '@/model/batchedOperation';
import type { SendMessageRequest, SendMessageResponse } from '@/model/message';
import type { Page } from '@/model/page';
import type { MessageReaction, TimelineMessage, TimelineObject } from '@/model/timeline';

// Several slices handle these actions. To avoid circular imports this file must import no slice.

type GetTimelineArgument = {
  /** The id of the conversation. */
  id: string;
  /** 0 for the newest entries. */
  page?: number;
  size?: number;
  /** Loads the shown entries again without changing which page is loaded next. */
  keepPage?: boolean;
  cache?: CacheOption;
};

export type TimelineAnswer = { id: string; messages: TimelineObject[]; page: Page };

export const getTimeline = createAppThunk(
  'chat/getTimeline',
  async ({ id, page = 0, size, cache }: GetTimelineArgument, { signal }): Promise<TimelineAnswer> => {
    const { data } = await RestApi.getTimeline({ id, page, size, signal, cache });
    return { id, messages: data.items, page: data.page };
  },
);

export const readMessage = createAppThunk(
  'chat/readMessage',
  async ({ messageId }: { conversationId: string; messageId: string }) => {
    await RestApi.readMessage(messageId);
  },
);

type MessageToSend = Required<ByActor> & {
  conversationId: string;
  request: SendMessageRequest;
  /** The entry shown so far for a template. The answer lacks some of its fields. */
  template?: TimelineMessage;
};

/** Only sends the request. `sendContent` calls it, and handles failures and the composer. */
export const sendMessage = createAppThunk(
  'chat/sendMessage',
  async ({ request, template, actor }: MessageToSend): Promise<SendMessageResponse> => {
    const { data } = await RestApi.sendMessage(request, { actor });
    return { ...data, objects: data.objects.map((entry) => ({ ...template, ...entry }) as TimelineObject) };
  },
);

type FailedMessage = { id: string; conversationId: string };

export const resendMessage = createAppThunk('chat/resendMessage', async ({ id }: FailedMessage) => {
  const { data } = await RestApi.resendMessage(id);
  return data;
});

export const deleteMessage = createAppThunk('chat/deleteFailedMessage', async ({ id }: FailedMessage) => {
  const { data } = await RestApi.deleteFailedMessage(id);
  return data;
});

type ReactToMessageArgument = {
  id: string;
  conversationId: string;
  emoji: string;
  operation?: BatchedOperationValue;
  sender?: MessageReaction['user'];
};

export const reactToMessage = createAppThunk(
  'chat/reactToMessage',
  async ({ id, emoji, operation }: ReactToMessageArgument) => {
    const { data } = await inTurn([id], () => RestApi.reactToMessage({ id, emoji, operation }));
    return data;
  },
);

type UpdateNoteReactionArgument = {
  conversationId: string;
  reaction: string;
  operation: 'add' | 'remove';
  noteId: string;
  /** The id of the member who reacts. */
  userId: string;
};

export const updateNoteReaction = createAppThunk(
  'chat/updateNoteReaction',
  async ({ operation, noteId, reaction }: UpdateNoteReactionArgument) => {
    const react = operation === 'add' ? RestApi.reactions.note.add : RestApi.reactions.note.remove;
    const { data } = await inTurn([noteId], () => react(noteId, reaction));
    return data;
  },
);
