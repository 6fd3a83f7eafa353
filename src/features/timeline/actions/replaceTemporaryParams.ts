import { setChatParams } from './chatRoute';

/** Changes the open screen from the temporary id of a new conversation to its real one, after the first message. */
export const replaceTemporaryParams = (temporaryId: string, conversationId: string) =>
  setChatParams(temporaryId, {
    conversationId,
    isFromSearch: false,
    page: 0,
    messageId: undefined,
    attachmentId: undefined,
  });
