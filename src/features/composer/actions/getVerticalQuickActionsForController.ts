import { haptic } from '@/core/helpers/haptic';
import { openBottomSheet, replaceToStackSheet } from '@/core/navigation/navigationService';
import { store } from '@/core/store/store';
import { icons } from '@/design/icons/icons';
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
  const contactId = getInboxConversationById(store.getState(), conversationId)?.contact?.id;

  const beginCommand = (close: () => void) => {
    close();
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
      onSelect: (config) =>
        setReviewConfigForConversation(config, conversationId).catch((failure) =>
          showFailure(texts.reviews(), failure),
        ),
    });

  const actions: [title: string, Icon: QuickActionItem['Icon'], press: (close: () => void) => void][] = [
    [texts.quickCommands(), icons.zap, beginCommand],
    [texts.giphy(), icons.sticker, chooseGif],
    [texts.reviews(), icons.star, chooseReview],
    [texts.workflows(), icons.workflow, () => selectManualWorkflow(conversationId, contactId)],
  ];
  return actions.map(([title, Icon, press]) => ({
    title,
    Icon,
    onPress: (close) => {
      haptic.medium();
      press(close);
    },
  }));
}
