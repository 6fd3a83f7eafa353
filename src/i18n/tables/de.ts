import dayjs from 'dayjs';
import calendar from 'dayjs/locale/de';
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

// Load the names of days and months together with the texts.
dayjs.locale(calendar, undefined, true);

/** The complete list of texts. Some are shown nowhere, such as those in `change_theme`. */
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
