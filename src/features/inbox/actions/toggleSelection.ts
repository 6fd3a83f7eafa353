import { store } from '@/core/store/store';
import { MultipleSelectionConfig } from '@/design/theme/layoutAnimations';
import type { ConversationStatusValue } from '@/model/conversation';
import { prepareLayoutAnimation } from '@/platform/layoutAnimation';
import { NOT_AVAILABLE_FOR_HIGHLIGHT } from '../logic/listSettings';
import { InboxListRefs } from '../state/InboxListRefs';
import { InboxSwipeableController } from '../state/InboxSwipeableController';
import { deselectConversation, getIsConversationSelected, selectConversation } from '../state/selection';

/** Selects a conversation, or deselects it. Those in spam and in the trash cannot be selected. */
export function toggleSelection(id: string, status: ConversationStatusValue) {
  if (NOT_AVAILABLE_FOR_HIGHLIGHT.includes(status)) return;
  // The buttons of a row that is swiped open are for that conversation alone.
  InboxSwipeableController.clear();
  if (InboxListRefs.get(status)) prepareLayoutAnimation(MultipleSelectionConfig);
  const isSelected = getIsConversationSelected(store.getState(), id);
  store.dispatch(isSelected ? deselectConversation(id) : selectConversation(id));
}
