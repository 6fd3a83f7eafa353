/*
 * Builds the Italian table by spreading the topic objects into one object. Importing it also
 * registers the Italian locale with dayjs, as a side effect. Because the third argument is true,
 * dayjs stores that locale but keeps its current global one, so dates turn Italian only where "it"
 * is selected.
 */
import dayjs from 'dayjs';
import calendar from 'dayjs/locale/it';
import type { TranslationTable } from '../types';
import { accountTexts } from './it/account';
import { activityLogTexts } from './it/activityLog';
import { attachmentsTexts } from './it/attachments';
import { campaignsTexts } from './it/campaigns';
import { commonTexts } from './it/common';
import { contactsTexts } from './it/contacts';
import { conversationTexts } from './it/conversation';
import { conversationActionsTexts } from './it/conversationActions';
import { inboxTexts } from './it/inbox';
import { remindersTexts } from './it/reminders';
import { reviewsTexts } from './it/reviews';
import { supportTexts } from './it/support';
import { teamChatTexts } from './it/teamChat';

// Load the names of days and months together with the texts.
dayjs.locale(calendar, undefined, true);

/**
 * The spread is shallow and later entries win: if two topics shared a top-level key, the later
 * branch would replace the earlier one whole instead of merging with it.
 */
export const it: TranslationTable = {
  ...commonTexts,
  ...attachmentsTexts,
  ...accountTexts,
  ...supportTexts,
  ...inboxTexts,
  ...conversationTexts,
  ...activityLogTexts,
  ...conversationActionsTexts,
  ...remindersTexts,
  ...contactsTexts,
  ...teamChatTexts,
  ...reviewsTexts,
  ...campaignsTexts,
};
