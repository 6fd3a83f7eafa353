/** The contents that the route "Modal" can show. */
export const Modal = {
  /** Nothing opens it; its sheet is empty. */
  Template: 'TEMPLATE',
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
export type ModalType = (typeof Modal)[keyof typeof Modal];

/** Every field but the kind is read by the content, from the route. */
export type ModalParams = {
  modalType: ModalType;
  conversationId?: string;
  contactId?: string;
  noteId?: string;
  messageId?: string;
  variant?: string;
  sections?: { title: string; rows: { id: string; title: string; description: string }[] }[];
  title?: string;
};

export type ModalContentProps = {
  /** Closes the sheet. Several calls close it once. */
  dismiss?: () => void;
};
