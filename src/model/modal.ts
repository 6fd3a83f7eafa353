/** What the sheet `Modal` can show. */
export const Modal = {
  TemplateSections: 'TEMPLATE_SECTIONS',
  CreateConversation: 'CREATE_CONVERSATION',
  SnoozeDetails: 'SNOOZE_DETAILS',
  ReactionPicker: 'REACTION_PICKER',
  ReviewConfig: 'REVIEW_CONFIG',
  NoAccess: 'NO_ACCESS',
  ContactsUpload: 'CONTACTS_UPLOAD',
  NotificationsPermissions: 'NOTIFICATIONS_PERMISSIONS',
  Note: 'NOTE',
} as const;
/**
 * The union of the values, such as 'NOTE', not of the keys. It depends on `as const`, without
 * which it would be `string`.
 */
export type ModalType = (typeof Modal)[keyof typeof Modal];
