import type { ModalType } from '@/model/modal';

/** The content itself reads all fields except `modalType` from the route. */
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
  /** Closes the sheet. Each call resolves when the sheet has closed. */
  dismiss?: () => Promise<void>;
};
