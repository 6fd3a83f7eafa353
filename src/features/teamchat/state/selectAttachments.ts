/*
 * Selects the files of one chat, with their loading state, reach and number. All of it goes
 * through `getList`, which gives undefined without a chat id or when nothing is stored for the
 * chat.
 */
import { createHelpersSelector } from '@/core/store/loading';
import type { RootState } from '@/core/store/store';
import type { TeamchatAttachment } from '@/model/teamChat';
import { files } from './attachments';
import { getTeamchat } from './v2teamchat';

/**
 * One shared array, so that repeated calls return the same reference and don't look like a change.
 */
const NO_FILES: TeamchatAttachment[] = [];

const getList = (state: RootState, chatId?: string) => (chatId ? getTeamchat(state).attachments[chatId] : undefined);

/** The files of a chat, newest first. */
export function getChatAttachments(state: RootState, chatId?: string): TeamchatAttachment[] {
  const list = getList(state, chatId);
  return list ? files.getUnbroken(list) : NO_FILES;
}

export const getAttachmentsHelpers = createHelpersSelector(getList);

/** How far the files are loaded. */
export const getAttachmentsReach = (state: RootState, chatId?: string) => files.getReach(getList(state, chatId));

export const getAttachmentsSize = (state: RootState, chatId?: string) => getChatAttachments(state, chatId).length;
