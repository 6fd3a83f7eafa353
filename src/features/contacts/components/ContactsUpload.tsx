import { getActor } from '@/core/session/Actor';
import { Dialog } from '@/design/modals/Dialog';
import type { ModalContentProps } from '@/design/modals/types';
import { useBusy } from '@/design/shared/useBusy';
import { useLocalization } from '@/i18n/useLocalization';
import { getContactsForUpload, uploadContacts } from '../actions/importContacts';

/** Asks for a confirmation before the phone's contacts are sent to the company's workspace. */
export default function ContactsUpload({ dismiss }: ModalContentProps) {
  const { t } = useLocalization();
  const texts = t.contactsImport.new;
  const { begin } = useBusy();
  const start = async () => {
    if (!begin()) return;
    const actor = getActor();
    const contacts = await getContactsForUpload();
    // Shows its own result, long after the sheet was closed.
    if (contacts?.length) void uploadContacts(contacts, actor);
    void dismiss?.();
  };
  return (
    <Dialog.Container>
      <Dialog.Title title={texts.title()} adjustsFontSizeToFit={false} />
      <Dialog.Description title={texts.description()} />
      <Dialog.Action title={texts.import()} onPress={start} />
    </Dialog.Container>
  );
}
