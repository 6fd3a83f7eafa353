/*
 * Builds the English translation table by spreading thirteen per-feature text objects into a
 * single object checked against TranslationTable. The pieces keep their own top-level groups, so a
 * text is reached by group name and not by the name of the file that holds it.
 */
import type { TranslationTable } from '../types';
import { accountTexts } from './en/account';
import { activityLogTexts } from './en/activityLog';
import { attachmentsTexts } from './en/attachments';
import { campaignsTexts } from './en/campaigns';
import { commonTexts } from './en/common';
import { contactsTexts } from './en/contacts';
import { conversationTexts } from './en/conversation';
import { conversationActionsTexts } from './en/conversationActions';
import { inboxTexts } from './en/inbox';
import { remindersTexts } from './en/reminders';
import { reviewsTexts } from './en/reviews';
import { supportTexts } from './en/support';
import { teamChatTexts } from './en/teamChat';

/**
 * Spread is shallow and the later entry wins: if two pieces declared the same top-level key, the
 * group from the lower line would replace the other one whole, without merging nested texts. Keep
 * top-level keys unique across the pieces; then the order of these lines has no effect.
 */
export const en: TranslationTable = {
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
