import { ErrorMsg } from '@/core/api/ErrorMsg';
import { Logger } from '@/core/helpers/Logger';
import { openBottomSheet } from '@/core/navigation/navigationService';
import type { Actor } from '@/core/session/Actor';
import { store } from '@/core/store/store';
import { getTranslator } from '@/i18n/getTranslator';
import type { UploadContact } from '@/model/contact';
import { Modal } from '@/model/modal';
import { readAddressBook } from '@/platform/addressBook';
import { hasAddressBookAccess, requestAddressBookAccess } from '@/platform/addressBookAccess';
import { openSystemSettings } from '@/platform/links';
import { toUploadContacts } from '../logic/toUploadContacts';
import { uploadContacts as send } from '../state/actions';

const openSheet = () => openBottomSheet('Modal', { modalType: Modal.ContactsUpload });

/** Handles a press on the import in the settings. After a refusal access can be allowed only in the phone's settings. */
export async function onContactsImportSettingsPress(): Promise<void> {
  if ((await hasAddressBookAccess()) || (await requestAddressBookAccess())) openSheet();
  else await openSystemSettings();
}

/**
 * Reads the contacts that can be uploaded from the address book: none, without a message, if no entry has a usable number
 * or address. Returns `undefined` if the address book is empty or cannot be read; the user has seen a message then.
 */
export async function getContactsForUpload(): Promise<UploadContact[] | undefined> {
  const t = getTranslator();
  const texts = t.contactsImport;
  try {
    await requestAddressBookAccess({
      title: texts.androidPermissionTitle(),
      message: texts.androidPermissionDesc(),
      buttonPositive: t.common.ok(),
    });
    const entries = await readAddressBook();
    if (entries.length === 0) throw new Error('The address book is empty');
    return toUploadContacts(entries);
  } catch (error) {
    Logger.warn('contacts', 'The address book was not read', error);
    const props = { title: texts.noValidContactsTitle(), message: texts.noValidContactsDesc() };
    ErrorMsg.show({ t, props });
  }
}

/** `actor`: the one who confirmed the import. While the address book is read, another workspace can be opened. */
export async function uploadContacts(contacts: UploadContact[], actor: Actor): Promise<void> {
  try {
    await store.dispatch(send({ contacts, actor })).unwrap();
  } catch (error) {
    ErrorMsg.showUnsaved(getTranslator(), error, openSheet);
  }
}
