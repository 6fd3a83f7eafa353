import { useRef } from 'react';
import { useLocalization } from '@/i18n/useLocalization';
import { Dialog } from './Dialog';
import type { ModalContentProps } from './types';

type Props<Contact> = ModalContentProps & {
  /** Reads the address book; gives nothing after it has shown an error itself. */
  getContacts: () => Promise<Contact[] | undefined>;
  /** Reports its outcome itself, long after the sheet has gone. */
  upload: (contacts: Contact[]) => unknown;
};

/** Asks once more before the phone's address book is shared with the company. */
export function ContactsUpload<Contact>({ dismiss, getContacts, upload }: Props<Contact>) {
  const { t } = useLocalization();
  const texts = t.contactsImport.new;
  const isRunning = useRef(false);
  const start = async () => {
    if (isRunning.current) return;
    isRunning.current = true;
    try {
      const contacts = await getContacts();
      if (contacts?.length) void upload(contacts);
    } catch {
      // Reading and uploading report their failures themselves.
    } finally {
      dismiss?.();
    }
  };
  return (
    <Dialog.Container>
      <Dialog.Title title={texts.title()} adjustsFontSizeToFit={false} />
      <Dialog.Description title={texts.description()} />
      <Dialog.Action title={texts.import()} onPress={start} />
    </Dialog.Container>
  );
}
