/*
 * Opens, edits and deletes entries in the list of drafts. A draft with a conversation id leads to
 * the chat screen; one without starts a new conversation from the recipient's channel, contact and
 * handle. The quick actions reuse the same `openDraft` for editing, while deletion first passes
 * through a second sheet that asks for confirmation. The API client is only handed along until
 * `deleteDraft` needs it.
 */
import type { ApiClient } from '@/core/api/query/ApiClient';
import { haptic } from '@/core/helpers/haptic';
import { openBottomSheet, replace } from '@/core/navigation/navigationService';
import { CorvalineButtonStyle } from '@/design/buttons/CorvalineButton';
import { beginConversation } from '@/features/contacts/actions/beginConversation';
import { getConversationType } from '@/features/contacts/logic/newConversation';
import { getTranslator } from '@/i18n/getTranslator';
import type { Draft, DraftRecipient } from '@/model/draft';
import { dismissKeyboard } from '@/platform/keyboard';
import { deleteDraft } from '../../queries/drafts';
import { areDraftsOpen } from './areDraftsOpen';
import { getVerticalQuickActionsForDraftsListItem } from './getVerticalQuickActionsForDraftsListItem';

/** The platform creates the conversation with its first message; until then it exists only on this phone. */
function startNewConversation(
  { inbox, channel, contact, contactHandle }: DraftRecipient,
  initialInputType: 'CONTENT' | 'NOTE',
) {
  beginConversation(
    {
      type: getConversationType(channel.type),
      inboxId: inbox.id,
      contact: { id: contact.id ?? '', displayName: contact.displayName },
      messageChannelConfiguration: { id: channel.id },
      contactHandleId: contactHandle.id,
    },
    { initialInputType },
  );
}

/** Opens the composer to which the draft belongs. */
export function openDraft({ type, recipient }: Draft) {
  dismissKeyboard();
  haptic.medium();
  // As a menu entry this runs only once the menu has closed. If the person has left the list by
  // then, `replace` would swap out whatever screen is open now.
  if (!areDraftsOpen()) return;
  const initialInputType = type === 'NOTE' ? 'NOTE' : 'CONTENT';
  // A recipient of type CONVERSATION can still lack a conversation id; it then takes the same path
  // as a recipient that is not a conversation.
  const conversationId = recipient.type === 'CONVERSATION' ? recipient.conversation?.id : undefined;
  if (conversationId) replace('Chat', { conversationId, initialInputType });
  else startNewConversation(recipient, initialInputType);
}

function confirmDeletion(apiClient: ApiClient, draft: Draft) {
  const texts = getTranslator().drafts.draftListItem.confirmDeleteDraft;
  openBottomSheet('AsyncConfirm', {
    titleProps: { text: texts.title() },
    descriptionProps: { text: texts.description() },
    buttonProps: { label: texts.cta(), styled: CorvalineButtonStyle.RED },
    // Returns the promise of the deletion, so the sheet can wait for it, and a failure reaches the
    // sheet as a rejection.
    onConfirmed: async () => {
      haptic.medium();
      await deleteDraft(apiClient, draft.id);
    },
  });
}

export function openDraftActions(apiClient: ApiClient, draft: Draft) {
  dismissKeyboard();
  haptic.medium();
  openBottomSheet('QuickActions', {
    horizontal: [],
    vertical: getVerticalQuickActionsForDraftsListItem({
      onEditDraft: () => openDraft(draft),
      onDeleteDraft: () => confirmDeletion(apiClient, draft),
    }),
  });
}
