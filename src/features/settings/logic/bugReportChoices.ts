import { icons } from '@/design/icons/icons';
import type { IconComponent } from '@/design/icons/types';
import type { Translator } from '@/i18n/Translator';
import type { BugReportCategory } from '@/model/bugReport';
import type { NotificationChannel } from '@/model/notification';

type Choice<Id> = { id: Id; title: string; Icon: IconComponent; testID?: string };

/** The categories of a bug report, in the order of the picker. */
export const getBugReportCategories = ({ bugReport }: Translator): Choice<BugReportCategory>[] => [
  { id: 'MESSAGING', title: bugReport.sendingMessages.title(), Icon: icons.messageSquareText },
  { id: 'CONTACT_IMPORT', title: bugReport.contactsImport.title(), Icon: icons.bookUser },
  { id: 'MESSAGING_SETUP', title: bugReport.addingChannels.title(), Icon: icons.circlePlus },
  { id: 'REVIEW', title: bugReport.reviews.title(), Icon: icons.star },
  {
    id: 'NOTIFICATIONS',
    title: bugReport.notifications.title(),
    Icon: icons.bell,
    testID: 'BUG_REPORT_NOTIFICATIONS_CATEGORY',
  },
  { id: 'OTHER', title: bugReport.other.title(), Icon: icons.ellipsis },
];

/** The kinds of notifications that can fail. Their names are the same in every language. */
export const platforms: Choice<NotificationChannel>[] = [
  { id: 'WEB', title: 'Desktop', Icon: icons.monitor, testID: 'BUG_REPORT_PLATFORM_WEB' },
  { id: 'MOBILE', title: 'Mobile App', Icon: icons.smartphone, testID: 'BUG_REPORT_PLATFORM_MOBILE' },
  { id: 'MAIL', title: 'E-Mail', Icon: icons.mail, testID: 'BUG_REPORT_PLATFORM_MAIL' },
];

/** Whether the report asks for the channel that has the problem. */
export const isMessageChannelExtraData = (category?: BugReportCategory) =>
  category === 'MESSAGING' || category === 'MESSAGING_SETUP';

/** Whether the report asks which notifications fail, and for whom. */
export const isWithPlatformSelection = (category?: BugReportCategory) => category === 'NOTIFICATIONS';
