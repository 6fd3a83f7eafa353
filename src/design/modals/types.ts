import type { ModalType } from '@/model/modal';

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
  /** Closes the sheet and settles once it is gone. Several calls close it once. */
  dismiss?: () => Promise<void>;
};
