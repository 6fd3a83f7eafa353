import { setChatParams } from './chatRoute';

/** The screen of a conversation that began on this phone goes on with the one that the platform has made of it. */
export const replaceTemporaryParams = (temporaryId: string, conversationId: string) =>
  setChatParams(temporaryId, {
    conversationId,
    isFromDraftsOverview: false,
    isFromSearch: false,
    page: 0,
    messageId: undefined,
    attachmentId: undefined,
  });
