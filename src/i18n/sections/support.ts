import type { Lookup } from '../types';

export const bugReport = (t: Lookup) => ({
  success: () => t('bug_report.success'),
  placeholders: {
    title: () => t('bug_report.placeholders.title'),
    description: () => t('bug_report.placeholders.description'),
    category: () => t('bug_report.placeholders.category'),
    attachment: () => t('bug_report.placeholders.attachment'),
  },
  selectAll: () => t('bug_report.select_all'),
  title: () => t('bug_report.title'),
  description: () => t('bug_report.description'),
  descriptionLength: () => t('bug_report.descriptionLength'),
  category: () => t('bug_report.category'),
  attachment: () => t('bug_report.attachment'),
  attachments: {
    title: () => t('bug_report.attachments.title'),
    helper: () => t('bug_report.attachments.helper'),
    description: () => t('bug_report.attachments.description'),
  },
  categorySelect: {
    title: () => t('bug_report.category_select.title'),
  },
  errors: {
    empty: () => t('bug_report.errors.empty'),
    minDescriptionLength: () => t('bug_report.errors.min_description_length'),
  },
  sendingMessages: {
    title: () => t('bug_report.sending_messages.title'),
    label: () => t('bug_report.sending_messages.label'),
    modalTitle: () => t('bug_report.sending_messages.modal_title'),
  },
  contactsImport: {
    title: () => t('bug_report.contacts_import.title'),
  },
  addingChannels: {
    title: () => t('bug_report.adding_channels.title'),
    label: () => t('bug_report.adding_channels.label'),
    modalTitle: () => t('bug_report.adding_channels.modal_title'),
  },
  reviews: {
    title: () => t('bug_report.reviews.title'),
  },
  other: {
    title: () => t('bug_report.other.title'),
  },
  notifications: {
    title: () => t('bug_report.notifications.title'),
    user: () => t('bug_report.notifications.user'),
    modalTitle: () => t('bug_report.notifications.modal_title'),
    platform: () => t('bug_report.notifications.platform'),
  },
  send: () => t('bug_report.send'),
});

export const notifications = (t: Lookup) => ({
  doNotDisturbMode: {
    title: () => t('notifications.do_not_disturb_mode.title'),
    description: () => t('notifications.do_not_disturb_mode.description'),
  },
  new: {
    disabledTitle: () => t('notifications.new.disabled_title'),
    disabledDescription: () => t('notifications.new.disabled_description'),
    toSettings: () => t('notifications.new.to_settings'),
    help: () => t('notifications.new.help'),
  },
  subscription: {
    renew: () => t('notifications.subscription.renew'),
  },
  notificationsDisabledDescription: () => t('notifications.notificationsDisabledDescription'),
  goToSettings: () => t('notifications.goToSettings'),
  notificationsEnabledDescription: () => t('notifications.notificationsEnabledDescription'),
});
