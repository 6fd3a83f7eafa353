/*
 * Supplies the English wording for reporting a bug, for push notification settings and for the
 * in-app notification inbox. The German table acts as the schema: its type is imported and applied
 * to the object below, so both languages share one set of key paths. The import is type-only and
 * vanishes at compile time, which means the German strings are not loaded from here. Nothing is
 * computed; the module holds plain strings, and one of them carries a numbered slot for a value
 * inserted at display time.
 */
import type { supportTexts as german } from '../de/support';

/**
 * A key that the German type requires cannot be left out, and an unknown key in this literal is a
 * compile error, so add or rename keys there first. The minimum of 80 characters is written out in
 * both descriptionLength and errors.min_description_length; the strings enforce nothing, so a
 * changed limit means editing both. In add_reaction, {0} takes the reaction, giving "Add reaction:
 * 👍". The \n in the attachment placeholder is a real line break. bug_report.notifications and the
 * top-level notifications are separate paths, as are notifications.new.to_settings and
 * notifications.goToSettings, despite their equal text.
 */
export const supportTexts: typeof german = {
  bug_report: {
    success: 'Thank you! Your report has reached us.',
    placeholders: {
      title: 'e.g. Sending messages does not work',
      description: 'Please describe your problem in detail',
      category: 'Select',
      attachment: 'Upload pictures\nor videos',
    },
    select_all: 'Select all',
    title: 'Title',
    description: 'Description',
    descriptionLength: 'at least 80 characters',
    category: 'Category',
    modal_category: 'Select a category',
    attachment: 'Upload',
    attachments: {
      title: 'Upload attachment',
      helper: '(optional)',
      description: 'By uploading a picture or video of the problem, we can help you more quickly.',
    },
    category_select: {
      title: 'Select a category',
    },
    errors: {
      empty: 'Please fill in this field',
      min_description_length: 'Please enter at least 80 characters',
    },
    sending_messages: {
      title: 'Receive & send messages',
      label: 'Which channels are affected?',
      modal_title: 'Select channel',
    },
    contacts_import: {
      title: 'Contact import',
    },
    adding_channels: {
      title: 'Channel setup',
      label: 'Which channels are affected?',
      modal_title: 'Select channel',
    },
    reviews: {
      title: 'Reviews',
    },
    other: {
      title: 'Other',
    },
    notifications: {
      title: 'Notifications',
      user: 'Which users are affected?',
      modal_title: 'Select user',
      platform: 'Which notifications are affected?',
    },
    send: 'Report a bug',
  },
  notifications: {
    do_not_disturb_mode: {
      title: 'Do not disturb mode',
      description: 'Activate Do not disturb mode to turn off all notifications.',
    },
    new: {
      disabled_title: 'Push notifications are deactivated',
      disabled_description:
        "Activate push notifications for Corvalines in your phone's settings so that you never miss any more messages.",
      to_settings: 'Go to settings',
      help: 'I need help',
    },
    subscription: {
      renew: 'Notify me ...',
    },
    disabledTitle: 'Notifications are off',
    notificationsDisabledDescription:
      'Corvaline uses notifications to inform you about new messages. Please go to the system settings and enable notifications.',
    goToSettings: 'Go to settings',
    enabledTitle: 'Notifications are on',
    notificationsEnabledDescription:
      'Corvaline uses notifications to inform you about new messages. Do you really want to disable them?',
    local: {
      add_reaction: 'Add reaction: {0}',
    },
  },
  notificationsModal: {
    message: 'New message',
    assignee: 'A conversation was assigned to you',
    mention: 'You were mentioned',
    teamchat: {
      message: 'New direct message',
      group_message: 'New message in a group',
    },
    review: 'New review',
    title: 'Inbox',
    tcTitle: 'Team Chat',
    reviewTitle: 'Reviews',
  },
};
