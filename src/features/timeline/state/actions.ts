import type { ByActor, CacheOption } from '@/core/api/createHttpClient';
import { RestApi } from '@/core/api/RestApi';
import { createAppThunk } from '@/core/store/store';
import type { BatchedOperationValue } from '@/model/batchedOperation';
import type { LocalAttachment } from '@/model/files';
import type { SendMessageRequest, SendMessageResponse } from '@/model/message';
import type { Page } from '@/model/page';
import { CS_V5_DEFAULT_SIZE_PER_PAGE } from '@/model/pageSizes';
import type { CurrentUser } from '@/model/people';
import type { TimelineMessage, TimelineObject } from '@/model/timeline';
import { keepOwnPictures } from '../logic/keepOwnPictures';

// Heard by several slices: this file imports none of them.

export type GetTimelineArgument = {
  /** The conversation. */
  id: string;
  /** 0 for the newest. */
  page?: number;
  size?: number;
  /** Makes the cursor from `page` instead of taking the platform's. */
  hardSetPage?: boolean;
  /** Reloads what is shown: the cursor stays where it is. */
  keepPage?: boolean;
  cache?: CacheOption;
};

export type TimelineAnswer = { id: string; messages?: TimelineObject[]; page: Page };

const toCursor = (page: number): Page => ({ current: page, next: page + 1, previous: Math.max(page - 1, 0) });

export const getTimeline = createAppThunk(
  'chat/getTimeline',
  async ({ id, page = 0, size, hardSetPage, cache }: GetTimelineArgument, { signal }): Promise<TimelineAnswer> => {
    // Older pages are found and counted in pages of the usual size. Only the newest one may be larger.
    const sizeOfPage = page === 0 ? size : CS_V5_DEFAULT_SIZE_PER_PAGE;
    const { data } = await RestApi.getTimeline({ id, page, size: sizeOfPage, signal, cache });
    return { id, messages: data.items, page: hardSetPage ? toCursor(page) : data.page };
  },
);

export const readMessage = createAppThunk(
  'chat/readMessage',
  async ({ messageId }: { conversationId: string; messageId: string }) => {
    await RestApi.readMessage(messageId);
  },
);

type SentMessage = Required<ByActor> & {
  conversationId: string;
  request: SendMessageRequest;
  /** Those that the request names, as they are on this device. */
  files: readonly LocalAttachment[];
  /** As it has been shown so far: the answer does not bring all of it. */
  template?: TimelineMessage;
};

/** Only the request itself: the composer's outbox sends through it. */
export const sendMessage = createAppThunk(
  'chat/sendMessage',
  async ({ request, files, template, actor }: SentMessage): Promise<SendMessageResponse> => {
    const { data } = await RestApi.sendMessage(request, { actor });
    const objects = (data.objects ?? []).map((entry) => ({ ...template, ...entry }) as TimelineObject);
    return { ...data, objects: keepOwnPictures(objects, files) };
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

export type ReactToMessageArgument = {
  id: string;
  conversationId: string;
  emoji: string;
  operation?: BatchedOperationValue;
  sender?: Partial<CurrentUser> | null;
};

export const reactToMessage = createAppThunk(
  'chat/reactToMessage',
  async ({ id, emoji, operation }: ReactToMessageArgument) => {
    const { data } = await RestApi.reactToMessage({ id, emoji, operation });
    return data;
  },
);

export type UpdateNoteReactionArgument = {
  conversationId: string;
  reaction: string;
  operation: 'add' | 'remove';
  noteId: string;
  /** Who reacts. */
  userId: string;
};

export const updateNoteReaction = createAppThunk(
  'chat/updateNoteReaction',
  async ({ operation, noteId, reaction }: UpdateNoteReactionArgument) => {
    const react = operation === 'add' ? RestApi.reactions.note.add : RestApi.reactions.note.remove;
    const { data } = await react(noteId, reaction);
    return data;
  },
);
