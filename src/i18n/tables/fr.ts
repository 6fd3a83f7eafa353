/*
 * Builds the complete French table by merging the topic tables into one flat set of root keys, and
 * registers the French calendar names with dayjs as a side effect of loading the module. The third
 * argument of dayjs.locale, true, registers the locale without making it the active one, so
 * importing this table doesn't switch dates elsewhere to French. Choosing French for a date
 * remains a separate step.
 */
import dayjs from 'dayjs';
import calendar from 'dayjs/locale/fr';
import type { TranslationTable } from '../types';
import { accountTexts } from './fr/account';
import { activityLogTexts } from './fr/activityLog';
import { attachmentsTexts } from './fr/attachments';
import { campaignsTexts } from './fr/campaigns';
import { commonTexts } from './fr/common';
import { contactsTexts } from './fr/contacts';
import { conversationTexts } from './fr/conversation';
import { conversationActionsTexts } from './fr/conversationActions';
import { inboxTexts } from './fr/inbox';
import { remindersTexts } from './fr/reminders';
import { reviewsTexts } from './fr/reviews';
import { supportTexts } from './fr/support';
import { teamChatTexts } from './fr/teamChat';

// Load the names of days and months together with the texts.
dayjs.locale(calendar, undefined, true);

/**
 * Spreading is shallow and later entries win: if two topic tables had the same root key, the later
 * object would replace the earlier one whole, not merge with it. For example, a reviews root added
 * to campaignsTexts would drop all the texts under reviews from reviewsTexts. TypeScript reports a
 * required root that is missing here, but it doesn't flag surplus keys that arrive through a
 * spread, so root names must be kept distinct by hand.
 */
export const fr: TranslationTable = {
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
