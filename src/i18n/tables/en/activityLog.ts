/*
 * Supplies the English wording for the chat history: reminder changes, status and inbox moves,
 * label and assignee changes. The texts are plain data under a single top-level key, and whoever
 * reads them picks the variant by who acted or how many items changed, then fills the numbered
 * slots. The German object is imported as a type only, so it sets the required shape yet adds no
 * runtime import.
 */
import type { activityLogTexts as german } from '../de/activityLog';

export const activityLogTexts: typeof german = {
  activity_log: {
    snooze_expired: {
      title: 'The message has been marked as open because the reminder has expired',
    },
    snooze_created: {
      defaults: '{0} has postponed the chat to later until {1}',
      currentUser: 'You have postponed the chat to later until {0}',
    },
    snooze_updated: {
      defaults: '{0} has updated the reminder for the chat on {1}',
      currentUser: 'You have updated the reminder for the chat on {0}',
    },
    snooze_deleted_by_user: {
      defaults: '{0} has marked the chat from Later as Open',
      currentUser: 'You have marked the chat from Later as Open',
    },
    snooze_deleted_by_new_message: {
      title: 'A new message from the contact has automatically moved the chat from Later to Open',
    },
    livechat: {
      title: 'A new live chat session has been started.\nThe contact no longer sees the messages above.',
    },
    status: {
      to_open: 'marked the chat as open',
      to_done: 'marked the chat as done',
      to_spam: 'marked the chat as spam',
      to_trash: 'moved the chat to trash',
      to_snooze: 'snoozed the chat for later',
    },
    inbox: {
      title: 'moved the chat from\n{0} to {1}',
    },
    labels: {
      modal: {
        title: 'Labels',
      },
      added: {
        single: 'added the label {0}',
        double: 'the label [@{0} and {1}] added',
        multiple: 'the label [@{0} and {1} more] added',
      },
      removed: {
        single: 'the label {0} removed',
        double: 'the label [@{0} and {1}] removed',
        multiple: 'the label [@{0} and {1} others] removed',
      },
      clear: {
        title: 'all labels removed',
      },
    },
    assignees: {
      modal: {
        title: 'Users',
      },
      self: 'you',
      someone_self: 'yourself',
      added: {
        single: '{0} assigned to the chat',
        double: '[@{0} and {1}] assigned to the chat',
        multiple: '[@{0} and {1} others] assigned to the chat',
      },
      removed: {
        single: '{0} removed from the chat',
        double: '[@{0} and {1}] removed from the chat',
        multiple: '[@{0} and {1} others] removed from the chat',
      },
      clear: {
        title: 'all people removed',
      },
    },
  },
};
