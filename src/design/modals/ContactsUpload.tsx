import { useRef } from 'react';
import { useLocalization } from '@/i18n/useLocalization';
import { Dialog } from './Dialog';
import type { ModalContentProps } from './types';

type Props<Contact> = ModalContentProps & {
  /** Reads the address book. Resolves to undefined after it has shown an error. */
  getContacts: () => Promise<Contact[] | undefined>;
  /** Shows its own result, long after the sheet was closed. */
  upload: (contacts: Contact[]) => unknown;
};

/** Asks for a confirmation before the phone's contacts are sent to the company's workspace. */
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
      // `getContacts` and `upload` report their failures themselves.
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
