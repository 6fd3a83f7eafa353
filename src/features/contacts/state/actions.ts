import { createAction } from '@reduxjs/toolkit';
import type { ByActor } from '@/core/api/createHttpClient';
import { getError, isOutcomeUnknown, NotFoundError } from '@/core/api/errors';
import { RestApi } from '@/core/api/RestApi';
import { getActor } from '@/core/session/Actor';
import { inTurn } from '@/core/store/inTurn';
import { createAppThunk } from '@/core/store/store';
import { refreshUnread } from '@/core/unread/refreshUnread';
import { Toast, ToastType } from '@/design/toasts/Toast';
import { getTranslator } from '@/i18n/getTranslator';
import type { ContactUpdatePatch, NewContactHandle, UploadContact } from '@/model/contact';
import { mergeAttributes } from '../logic/mergeAttributes';
import type { ContactListUpdate, CustomerContact } from './types';

// Several slices handle these actions. To avoid circular imports this file must import no slice.

/** A live event: the contact was changed on another device. */
export const setContact = createAction<CustomerContact>('contacts/setContact');

export const getContact = createAppThunk('contacts/getContact', async (id: string, { signal }) => {
  const { data } = await RestApi.getContactById(id, { signal });
  return data;
});

export const getContactAttributes = createAppThunk('contacts/getContactAttributes', async () => {
  const { contactAttributes } = RestApi;
  const [definitions, preferences] = await Promise.all([
    contactAttributes.getContactAttributes(),
    contactAttributes.getContactAttributesDisplayPreferences(),
  ]);
  return mergeAttributes(definitions.data, preferences.data);
});

export const getContactAttributeDetails = createAppThunk(
  'contacts/getContactAttributeDetails',
  async ({ id, actor }: ByActor & { id: string }) => {
    const { data } = await RestApi.getContactDetails(id, { actor });
    return data;
  },
);

type NewHandle = ByActor & { id: string; handle: NewContactHandle };

/** Without a contact or an address nothing is sent. The same is true for `deleteContactHandle`. */
export const addContactHandle = createAppThunk(
  'contacts/addContactHandle',
  async ({ id, handle, actor }: NewHandle, { signal }) => {
    if (id && (handle.phone || handle.email))
      await inTurn([id], () => RestApi.addContactHandle({ id, handle }, { signal, actor }), actor);
  },
);

type HandleDeletion = ByActor & { id: string; handleIds: string[] };

export const deleteContactHandle = createAppThunk(
  'contacts/deleteContactHandle',
  async ({ id, handleIds, actor }: HandleDeletion, { signal }) => {
    if (id && handleIds.length > 0)
      await inTurn([id], () => RestApi.deleteContactHandle({ id, handleIds }, { signal, actor }), actor);
  },
);

/** `conversationId`: the inbox shows the changes in this conversation too. */
type ContactChange = ByActor & { id: string; changes: ContactUpdatePatch[]; conversationId?: string };

export const updateContact = createAppThunk(
  'contacts/updateContact',
  async ({ id, changes, actor }: ContactChange, { signal }) => {
    const { data } = await inTurn([id], () => RestApi.updateContact({ id, changes }, { signal, actor }), actor);
    return data;
  },
);

const isGone = (id: string, by: ByActor) =>
  RestApi.getContactDetails(id, by).then(
    () => false,
    (failure) => getError(failure) instanceof NotFoundError,
  );

export const deleteContact = createAppThunk('contacts/deleteContact', async ({ id }: { id: string }) => {
  const actor = getActor();
  try {
    await RestApi.deleteContact(id);
  } catch (failure) {
    // Without an answer the contact may be deleted all the same. Then its conversations must not stay in the lists.
    if (!isOutcomeUnknown(failure) || !(await isGone(id, { actor }))) throw failure;
  }
  // The platform deletes the contact's conversations too, so the unread counts change.
  void refreshUnread(actor.workspaceId);
  return id;
});

export const getContactList = createAppThunk('contacts/getContactList', async () => {
  const { data } = await RestApi.contactList.getContactList();
  return data;
});

export const updateContactList = createAppThunk(
  'contacts/updateContactList',
  async ({ id, operation, contactIds }: ContactListUpdate) => {
    const { data } = await inTurn([id], () => RestApi.contactList.updateContactList({ id, operation, contactIds }));
    return data;
  },
);

/** No slice stores the answer: later loads bring the new contacts. */
export const uploadContacts = createAppThunk(
  'contacts/uploadContacts',
  async ({ contacts, actor }: ByActor & { contacts: UploadContact[] }) => {
    const { data } = await RestApi.addContacts(contacts, { actor });
    Toast.show({ type: ToastType.success, props: { title: getTranslator().contactsImport.contactsUploaded() } });
    return data;
  },
);
