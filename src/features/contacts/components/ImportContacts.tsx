import { ContactsUpload } from '@/design/modals/ContactsUpload';
import type { ModalContentProps } from '@/design/modals/types';
import { getContactsForUpload, uploadContacts } from '../state/importContacts';

/** The sheet that copies the phone's address book into the workspace. */
export default function ImportContacts(props: ModalContentProps) {
  return <ContactsUpload {...props} getContacts={getContactsForUpload} upload={uploadContacts} />;
}
