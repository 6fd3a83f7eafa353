import { haptic } from '@/core/helpers/haptic';
import { openBottomSheet, popToTop } from '@/core/navigation/navigationService';
import { store } from '@/core/store/store';
import { showFailure } from '@/design/toasts/showFailure';
import { deleteContact } from '@/features/contacts/state/actions';
import { getContactById } from '@/features/contacts/state/selectors';
import { deleteConversations, updateConversationStatus } from '@/features/inbox/state/batchActions';
import { getInboxConversationById } from '@/features/inbox/state/selectors';
import { getTranslator } from '@/i18n/getTranslator';

type Texts = { title: () => string; description: () => string };

/** All three end what the open screens show: they are left first. */
function confirm(texts: Texts, button: string, action: () => void) {
  openBottomSheet('Confirm', {
    titleProps: { text: texts.title() },
    descriptionProps: { text: texts.description() },
    buttonProps: { label: button },
    onConfirmed: async (closed) => {
      haptic.medium();
      await closed;
      popToTop();
      action();
    },
  });
}

export function confirmDeleteContact(contactId: string) {
  const texts = getTranslator().conversation.deleteContact;
  confirm(texts, texts.delete(), async () => {
    if (!contactId) return;
    const fallback = getContactById(store.getState(), contactId);
    const outcome = await store.dispatch(deleteContact({ id: contactId, fallback }));
    if (deleteContact.rejected.match(outcome))
      showFailure(getTranslator().contactProfile.deleteContact(), outcome.payload);
  });
}

export function confirmMarkConversationAsTrash(conversationId: string) {
  const texts = getTranslator().conversation.moveConversationToTrash;
  confirm(texts, texts.move(), () => {
    const fallback = [getInboxConversationById(store.getState(), conversationId)];
    store.dispatch(updateConversationStatus({ ids: [conversationId], status: 'ARCHIVED', fallback }));
  });
}

export function deleteConversation(conversationId?: string) {
  if (!conversationId) return;
  const fallback = [getInboxConversationById(store.getState(), conversationId)];
  store.dispatch(deleteConversations({ ids: [conversationId], fallback }));
}

export function confirmDeleteConversation(conversationId: string) {
  const texts = getTranslator().conversation.deleteConversation;
  confirm(texts, texts.delete(), () => deleteConversation(conversationId));
}
