/*
 * Assembles the complete Spanish translation table from one module per feature area. Importing it
 * also has a side effect: the Spanish dayjs locale is registered, so dates can be formatted in
 * Spanish. The third argument, true, registers the locale without making it the global default, so
 * loading this table does not change the language of dates elsewhere. A caller that wants Spanish
 * dates still has to select the locale.
 */
import dayjs from 'dayjs';
import calendar from 'dayjs/locale/es';
import type { TranslationTable } from '../types';
import { accountTexts } from './es/account';
import { activityLogTexts } from './es/activityLog';
import { attachmentsTexts } from './es/attachments';
import { campaignsTexts } from './es/campaigns';
import { commonTexts } from './es/common';
import { contactsTexts } from './es/contacts';
import { conversationTexts } from './es/conversation';
import { conversationActionsTexts } from './es/conversationActions';
import { inboxTexts } from './es/inbox';
import { remindersTexts } from './es/reminders';
import { reviewsTexts } from './es/reviews';
import { supportTexts } from './es/support';
import { teamChatTexts } from './es/teamChat';

// Load the names of days and months together with the texts.
dayjs.locale(calendar, undefined, true);

/**
 * The spreads merge only the top level, and a later part wins. If two parts both defined a
 * top-level drafts object, the later one would replace the earlier one whole, and its nested keys
 * would not be combined. TypeScript reports a key missing from the result, but it does not
 * generally report such an overlap, so keep top-level names unique across the parts. A new feature
 * area needs its import and its spread here.
 */
export const es: TranslationTable = {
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
