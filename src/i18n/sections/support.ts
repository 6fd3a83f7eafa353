/*
 * Provides the texts for reporting a bug and for the state of notifications. Both functions map
 * the lookup `t` onto nested objects, and none of the texts takes a value, so `format` is not
 * needed here.
 */
import { texts } from '../texts';
import type { Lookup } from '../types';

/**
 * The groups `contactsImport` and `reviews` read keys under `bug_report`. They are unrelated to
 * the sections of the same names and must be changed separately. `title` and `description` occur
 * on the outer level and again in `placeholders`, each with its own key.
 */
export const bugReport = (t: Lookup) => ({
  ...texts(t, 'bug_report', [
    'success',
    'select_all',
    'title',
    'description',
    'descriptionLength',
    'category',
    'attachment',
    'send',
  ]),
  placeholders: texts(t, 'bug_report.placeholders', ['title', 'description', 'category', 'attachment']),
  attachments: texts(t, 'bug_report.attachments', ['title', 'helper', 'description']),
  categorySelect: {
    title: () => t('bug_report.category_select.title'),
  },
  errors: texts(t, 'bug_report.errors', ['empty', 'min_description_length']),
  sendingMessages: texts(t, 'bug_report.sending_messages', ['title', 'label', 'modal_title']),
  contactsImport: {
    title: () => t('bug_report.contacts_import.title'),
  },
  addingChannels: texts(t, 'bug_report.adding_channels', ['title', 'label', 'modal_title']),
  reviews: {
    title: () => t('bug_report.reviews.title'),
  },
  other: {
    title: () => t('bug_report.other.title'),
  },
  notifications: texts(t, 'bug_report.notifications', ['title', 'user', 'modal_title', 'platform']),
});

/**
 * `new` has its own texts for disabled notifications, apart from
 * `notificationsDisabledDescription` on the outer level, so the two can differ in wording.
 */
export const notifications = (t: Lookup) => ({
  doNotDisturbMode: texts(t, 'notifications.do_not_disturb_mode', ['title', 'description']),
  new: texts(t, 'notifications.new', ['disabled_title', 'disabled_description', 'to_settings', 'help']),
  subscription: {
    renew: () => t('notifications.subscription.renew'),
  },
  ...texts(t, 'notifications', ['notificationsDisabledDescription', 'goToSettings', 'notificationsEnabledDescription']),
});
