/*
 * Builds the menu of a conversation's composer: quick commands, GIFs, review requests and
 * workflows. The quick command changes the draft in the store and then calls back for the focus,
 * GIFs go to the caller through `setAttachments`, and the other two hand the conversation to their
 * own features. Only the quick command waits for the menu to close; the others run at the press.
 */
import { withHaptic } from '@/core/helpers/withHaptic';
import { openBottomSheet, replaceToStackSheet } from '@/core/navigation/navigationService';
import { store } from '@/core/store/store';
import { icons } from '@/design/icons/icons';
import { closeThen } from '@/design/quickActions/menuEntries';
import type { QuickActionItem } from '@/design/quickActions/types';
import { showFailure } from '@/design/toasts/showFailure';
import { getInboxConversationById } from '@/features/inbox/state/selectors';
import type { SetAttachments } from '@/features/media/recorder/useRecorder';
import { setReviewConfigForConversation } from '@/features/reviews/actions/setReviewConfigForConversation';
import { selectManualWorkflow } from '@/features/workflows/actions/selectManualWorkflow';
import { getTranslator } from '@/i18n/getTranslator';
import { addQuickCommandTrigger } from '../logic/quickCommands';
import { getRealId } from '../state/composer';
import { setDraft } from '../state/composers';
import { selectDraftMessage } from '../state/selectors';

/** The menu of things to insert into a message. `onQuickCommand` has to focus the text field. */
export function getVerticalQuickActionsForController(
  conversationId: string,
  setAttachments: SetAttachments,
  onQuickCommand: () => void,
): QuickActionItem[] {
  const texts = getTranslator().conversation.controller.quickActions;
  // Looked up when the menu is built, and undefined if the store lacks the conversation or it has
  // no contact.
  const contactId = getInboxConversationById(store.getState(), conversationId)?.contact?.id;

  const beginCommand = () => {
    // The id and the typed text are read at the press, not when the menu is built, so that the
    // trigger is added to the current draft and not to an older text.
    const id = getRealId(conversationId);
    const typed = selectDraftMessage(store.getState(), id);
    store.dispatch(setDraft({ id, value: addQuickCommandTrigger(typed) }));
    onQuickCommand();
  };
  /** This menu stays open below the GIFs, so that several can be chosen. */
  const chooseGif = () =>
    openBottomSheet('SelectGif', { onSelect: (gif) => setAttachments((attachments) => [...attachments, gif]) });
  const chooseReview = () =>
    replaceToStackSheet('SelectReviewConfig', {
      variant: 'wait',
      // The failure is caught here and shown under the title of the reviews entry, so the sheet
      // does not have to handle it. `isOpen` is passed on from the sheet.
      onSelect: (config, isOpen) =>
        setReviewConfigForConversation(config, conversationId, isOpen).catch((failure) =>
          showFailure(texts.reviews(), failure),
        ),
    });

  return [
    // Waits for the menu to close, which would take the focus from the text field again.
    { title: texts.quickCommands(), Icon: icons.zap, onPress: closeThen(beginCommand) },
    { title: texts.giphy(), Icon: icons.sticker, onPress: withHaptic(chooseGif) },
    { title: texts.reviews(), Icon: icons.star, onPress: withHaptic(chooseReview) },
    {
      title: texts.workflows(),
      Icon: icons.workflow,
      onPress: withHaptic(() => selectManualWorkflow(conversationId, contactId)),
    },
  ];
}
