import { accountTexts } from './de/account';
import { activityLogTexts } from './de/activityLog';
import { attachmentsTexts } from './de/attachments';
import { campaignsTexts } from './de/campaigns';
import { commonTexts } from './de/common';
import { contactsTexts } from './de/contacts';
import { conversationTexts } from './de/conversation';
import { conversationActionsTexts } from './de/conversationActions';
import { inboxTexts } from './de/inbox';
import { remindersTexts } from './de/reminders';
import { reviewsTexts } from './de/reviews';
import { supportTexts } from './de/support';
import { teamChatTexts } from './de/teamChat';

export const de = {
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
