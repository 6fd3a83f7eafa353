/*
 * Builds the complete Portuguese table by spreading the topic tables into one flat object.
 * Importing it also registers the dayjs locale as a side effect. The final true in that call
 * stores the locale without making it the global one, so dates elsewhere keep their current
 * language.
 */
import dayjs from 'dayjs';
import calendar from 'dayjs/locale/pt';
import type { TranslationTable } from '../types';
import { accountTexts } from './pt/account';
import { activityLogTexts } from './pt/activityLog';
import { attachmentsTexts } from './pt/attachments';
import { campaignsTexts } from './pt/campaigns';
import { commonTexts } from './pt/common';
import { contactsTexts } from './pt/contacts';
import { conversationTexts } from './pt/conversation';
import { conversationActionsTexts } from './pt/conversationActions';
import { inboxTexts } from './pt/inbox';
import { remindersTexts } from './pt/reminders';
import { reviewsTexts } from './pt/reviews';
import { supportTexts } from './pt/support';
import { teamChatTexts } from './pt/teamChat';

// Load the names of days and months together with the texts.
dayjs.locale(calendar, undefined, true);

/**
 * The spread is shallow: if two tables shared a top-level key, the later one would replace the
 * whole block, not merge with it. Keep top-level keys unique across the topic tables.
 */
export const pt: TranslationTable = {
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
