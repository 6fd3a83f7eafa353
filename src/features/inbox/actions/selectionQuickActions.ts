/*
 * Builds what can be pressed while conversations are selected: a bar of three or four buttons, and
 * the tiles and rows of the sheet that its last button opens. The bar reads the selection from the
 * store at the moment of a press, and the sheet then keeps the ids it was opened with. Status
 * changes go through one helper, which dispatches the change before it clears the selection, while
 * the pickers only receive the ids and leave the selection alone.
 */
import { haptic } from '@/core/helpers/haptic';
import { withHaptic } from '@/core/helpers/withHaptic';
import { openBottomSheet, replaceToStackSheet } from '@/core/navigation/navigationService';
import { isUserLimited } from '@/core/store/account/selectors';
import { store } from '@/core/store/store';
import { icons } from '@/design/icons/icons';
import type { IconComponent } from '@/design/icons/types';
import { closeThen, getDivider, toRow, toTile } from '@/design/quickActions/menuEntries';
import type { QuickActionEntry, QuickActionItem } from '@/design/quickActions/types';
import { $presets } from '@/design/text/presets';
import { colors } from '@/design/theme/colors';
import { weights } from '@/design/theme/typography';
import { getTranslator } from '@/i18n/getTranslator';
import type { ConversationStatusValue } from '@/model/conversation';
import { updateConversationStatus } from '../state/batchActions';
import { getAppliedFilters } from '../state/filterSelectors';
import { clearSelection, getSelectedConversations } from '../state/selection';
import { getInboxConversationById, getInboxConversationsByIds } from '../state/selectors';
import { changeReadStatus } from './menuActions';

// What can be done to several conversations at once. All but the pickers end the selection.

function setStatus(ids: string[], status: ConversationStatusValue) {
  // The ids travel in the action itself, so clearing the selection right after it does not alter
  // which conversations are changed.
  store.dispatch(updateConversationStatus({ ids, status }));
  store.dispatch(clearSelection());
}

/**
 * The last tile depends on the conversations themselves, not on the filter of the list. Only if
 * each of them is OPEN does it offer done: one OPEN and one SNOOZED give the tile that opens both.
 * An id without a conversation counts as not OPEN.
 */
function getHorizontalQuickActionsForSelectedConversations(ids: string[]): QuickActionItem[] {
  const { horizontal: t, vertical } = getTranslator().inbox.quickActions;
  return [
    // Limited users have it too, although the menu of a single conversation does not offer it to them.
    toTile(
      { title: vertical.move(), Icon: icons.folderInput },
      withHaptic(() => replaceToStackSheet('MoveConversation', { ids })),
    ),
    toTile(
      { title: t.assign(), Icon: icons.userPlus },
      withHaptic(() => replaceToStackSheet('AssignMembers', { ids })),
    ),
    toTile(
      { title: t.labels(), Icon: icons.tag },
      withHaptic(() => replaceToStackSheet('AssignLabels', { ids })),
    ),
    getInboxConversationsByIds(store.getState(), ids).every((one) => one?.status === 'OPEN')
      ? toTile(
          { title: t.done(), Icon: icons.circleCheck },
          closeThen(() => setStatus(ids, 'DONE')),
        )
      : toTile(
          { title: t.open(), Icon: icons.undo2 },
          closeThen(() => setStatus(ids, 'OPEN')),
        ),
  ];
}

export function getVerticalQuickActionsForSelectedConversations(ids: string[]): QuickActionEntry[] {
  const t = getTranslator().inbox.quickActions.vertical;
  // Makes the press handler for one read status, so that both rows end the selection in the same
  // way.
  const markAs = (readStatus: 'read' | 'unread') =>
    closeThen(() => {
      // The outcome is not awaited: the selection is cleared at once, even if the change fails
      // later.
      void changeReadStatus({ ids }, readStatus);
      store.dispatch(clearSelection());
    });
  const entries = [
    getDivider(true),
    toRow({ title: t.read(), Icon: icons.mailOpen }, markAs('read')),
    toRow({ title: t.unread(), Icon: icons.mail }, markAs('unread')),
    toRow(
      { title: t.spam(), Icon: icons.octagonAlert },
      closeThen(() => setStatus(ids, 'SPAM')),
    ),
    getDivider(),
  ];
  // Like the menu of a note, this one may end with a divider.
  if (isUserLimited(store.getState())) return entries;
  const color = colors.lunar.alert;
  // Deleting is a change of status to ARCHIVED like the others here; this code removes no
  // conversation from the store.
  const remove = closeThen(() => setStatus(ids, 'ARCHIVED'));
  return [...entries, toRow({ title: t.delete(), Icon: icons.trash2, color }, remove)];
}

/**
 * The bar under the inbox while conversations are selected. Its entries act on what is selected when they are pressed.
 */
export function getMultiSelectQuickActions(): QuickActionItem[] {
  const t = getTranslator().inbox.quickActions.multiselect;
  // Read while the bar is built, unlike the selection. After a change of the filter the first
  // button stays as it was until this function is called again.
  const { status } = getAppliedFilters(store.getState());

  const toEntry = (title: string, Icon: IconComponent, run: (ids: string[]) => void): QuickActionItem => ({
    title,
    Icon,
    iconProps: { width: 18, height: 18 },
    titleStyle: [$presets['Text xxs'], { fontWeight: weights.medium, color: colors.text.primary }],
    onPress: () => {
      haptic.medium();
      // One snapshot serves both the selection and the lookup. If a, b and c are selected and b is
      // gone, the action runs for a and c; if all are gone, nothing runs and the selection is
      // cleared.
      const state = store.getState();
      // If one was deleted meanwhile, the platform would refuse the change of all of them.
      const ids = getSelectedConversations(state).filter((id) => getInboxConversationById(state, id));
      if (ids.length > 0) run(ids);
      else store.dispatch(clearSelection());
    },
  });
  // The title counts the ids that passed the check above, so it can be lower than the number
  // selected.
  const openMore = (ids: string[]) =>
    openBottomSheet('QuickActions', {
      header: { title: t.title(ids.length) },
      horizontal: getHorizontalQuickActionsForSelectedConversations(ids),
      vertical: getVerticalQuickActionsForSelectedConversations(ids),
    });

  const entries = [
    toEntry(t.assign(), icons.userPlus, (ids) => openBottomSheet('AssignMembers', { ids })),
    toEntry(t.labels(), icons.tag, (ids) => openBottomSheet('AssignLabels', { ids })),
    toEntry(t.more(), icons.ellipsis, openMore),
  ];
  // The filter decides on the leading button: OPEN and SNOOZED get done, DONE gets open, and any
  // other status, such as SPAM, leaves just the three common entries.
  if (status === 'OPEN' || status === 'SNOOZED')
    return [toEntry(t.done(), icons.circleCheck, (ids) => setStatus(ids, 'DONE')), ...entries];
  if (status === 'DONE') return [toEntry(t.open(), icons.undo2, (ids) => setStatus(ids, 'OPEN')), ...entries];
  return entries;
}
