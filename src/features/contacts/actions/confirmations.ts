/*
 * Asks before a contact or conversation is deleted or a conversation is archived, and acts only
 * after a yes. The exported functions hand their texts and their action to `confirm`, which opens
 * the sheet and keeps the order of the steps that follow.
 */
import { haptic } from '@/core/helpers/haptic';
import { openBottomSheet, popToTop } from '@/core/navigation/navigationService';
import { store } from '@/core/store/store';
import { showFailure } from '@/design/toasts/showFailure';
import { deleteConversations, updateConversationStatus } from '@/features/inbox/state/batchActions';
import { getTranslator } from '@/i18n/getTranslator';
import { deleteContact } from '../state/actions';

type Texts = { title: () => string; description: () => string };

/** After the confirmation this closes the conversation's screens first: the conversation will not be there any more. */
function confirm(texts: Texts, button: string, action: () => void) {
  openBottomSheet('Confirm', {
    titleProps: { text: texts.title() },
    descriptionProps: { text: texts.description() },
    buttonProps: { label: button },
    onConfirmed: async (closed) => {
      haptic.medium();
      // Leaving the screens and acting both wait for the sheet to close; if `closed` were
      // rejected, neither would happen.
      await closed;
      popToTop();
      // The result is not awaited, so an action that can fail has to report that itself, as the
      // deletion of a contact does.
      action();
    },
  });
}

export function confirmDeleteContact(contactId: string) {
  const texts = getTranslator().conversation.deleteContact;
  confirm(texts, texts.delete(), async () => {
    // A dispatched thunk resolves even when it has failed, so the outcome has to be examined; a
    // `catch` would not notice it.
    const outcome = await store.dispatch(deleteContact({ id: contactId }));
    if (deleteContact.rejected.match(outcome))
      showFailure(getTranslator().contactProfile.deleteContact(), outcome.payload);
  });
}

export function confirmMarkConversationAsTrash(conversationId: string) {
  const texts = getTranslator().conversation.moveConversationToTrash;
  confirm(texts, texts.move(), () => {
    store.dispatch(updateConversationStatus({ ids: [conversationId], status: 'ARCHIVED' }));
  });
}

export function confirmDeleteConversation(conversationId: string) {
  const texts = getTranslator().conversation.deleteConversation;
  confirm(texts, texts.delete(), () => {
    store.dispatch(deleteConversations({ ids: [conversationId] }));
  });
}
