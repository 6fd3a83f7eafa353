/*
 * Builds the entries of the menu for one conversation: tiles for the horizontal part and rows for
 * the vertical one. Both exported functions take an id, look the conversation up in the store and
 * choose the entries by its status; spam and trash get no tiles and a short list of their own. A
 * press either closes the menu and dispatches a change, or replaces the menu with another sheet or
 * screen. The handlers keep the values read while building, so a menu that stays open does not
 * follow later changes of the store.
 */
import { callNumber } from '@/core/helpers/callNumber';
import { withHaptic } from '@/core/helpers/withHaptic';
import { replace, replaceToBottomSheet, replaceToStackSheet } from '@/core/navigation/navigationService';
import { isUserLimited } from '@/core/store/account/selectors';
import { store } from '@/core/store/store';
import { icons } from '@/design/icons/icons';
import { closeThen, getDivider, getOpenChat, toRow, toTile } from '@/design/quickActions/menuEntries';
import type { QuickActionEntry, QuickActionItem } from '@/design/quickActions/types';
import { adaptable } from '@/design/theme/adaptable';
import { colors } from '@/design/theme/colors';
import { useThemeStore } from '@/design/theme/themeStore';
import { getContactById } from '@/features/contacts/state/selectors';
import { getTranslator } from '@/i18n/getTranslator';
import type { ConversationStatusValue } from '@/model/conversation';
import { Modal } from '@/model/modal';
import { getSnoozeLeft } from '@/model/snoozeTimes';
import { NOT_AVAILABLE_FOR_HIGHLIGHT } from '../logic/listSettings';
import { deleteConversations, toggleHighlight, updateConversationStatus } from '../state/batchActions';
import { getAccessibleInboxes, getInboxes } from '../state/inboxSelectors';
import { getInboxConversationById } from '../state/selectors';
import type { InboxConversation } from '../state/types';
import { changeReadStatus, getExportRow } from './menuActions';

// The menu of one conversation. It reads the store once, when the menu opens. It is empty until the status is known:
// for a conversation in the trash it would otherwise offer "Done", which takes it out of there.

const isBad = (status: ConversationStatusValue) => NOT_AVAILABLE_FOR_HIGHLIGHT.includes(status);

/**
 * Returns a handler, so that building the menu dispatches nothing. The thunk takes a list because
 * it also serves several conversations at once.
 */
const setStatus = (conversation: InboxConversation, status: ConversationStatusValue) => () =>
  store.dispatch(updateConversationStatus({ ids: [conversation.id], status }));

/**
 * Gives four tiles, of which the last depends on the status: an open conversation can be marked as
 * done, and any other that gets this far, such as a snoozed or done one, can be opened again.
 */
export function getHorizontalQuickActions(conversationId: string): QuickActionItem[] {
  const conversation = getInboxConversationById(store.getState(), conversationId);
  // An empty result does not keep the menu closed: `openConversationMenu` looks only at the
  // vertical entries, so spam and trash still have a menu, just without tiles.
  if (!conversation?.status || isBad(conversation.status)) return [];
  const t = getTranslator().inbox.quickActions.horizontal;
  const { id, contact, status } = conversation;
  const leaving = getOpenChat();
  const note = { modalType: Modal.Note, conversationId: id, contactId: contact?.id };
  return [
    toTile(
      { title: t.notes(), Icon: icons.notebookPen },
      withHaptic(() => replaceToBottomSheet('Modal', note)),
    ),
    toTile(
      { title: t.assign(), Icon: icons.userPlus },
      withHaptic(() => replaceToStackSheet('AssignMembers', { ids: [id], leaving })),
    ),
    toTile(
      { title: t.labels(), Icon: icons.tag },
      withHaptic(() => replaceToStackSheet('AssignLabels', { ids: [id] })),
    ),
    status === 'OPEN'
      ? toTile({ title: t.done(), Icon: icons.circleCheck }, closeThen(setStatus(conversation, 'DONE')))
      : toTile({ title: t.open(), Icon: icons.undo2 }, closeThen(setStatus(conversation, 'OPEN'))),
  ];
}

/**
 * Offers to snooze a conversation or, if it is snoozed already, shows the time that is left and
 * leads to the details.
 */
function getSnoozeRow({ id, status, snoozeReminder, snoozedUntil }: InboxConversation): QuickActionItem {
  const t = getTranslator().inbox.quickActions.vertical;
  if (status !== 'SNOOZED')
    return toRow(
      { title: t.snooze(), Icon: icons.alarmClock },
      withHaptic(() => replaceToBottomSheet('SnoozeOverview', { conversationId: id })),
    );
  // The time of the reminder takes precedence over the end of the snooze. With only
  // `snoozedUntil`, 40 hours ahead, the unit and count give "Reminder in 2 days": `unit` selects
  // the text and `count` fills it in.
  const { unit, count } = getSnoozeLeft(snoozeReminder?.snoozeReminderAt ?? snoozedUntil);
  const color = adaptable(useThemeStore.getState().key, colors.darkmode.orangeLight, colors.lightmode.text.warning);
  return toRow(
    { title: t.snoozed[unit](count), Icon: icons.alarmClockCheck, color },
    withHaptic(() => replaceToBottomSheet('Modal', { modalType: Modal.SnoozeDetails, conversationId: id })),
  );
}

/**
 * Collects the rows in their display order, with `false` in place of each one that does not apply.
 * An unknown conversation, or one without a status, gives an empty list, and then no menu opens.
 */
export function getVerticalQuickActions(conversationId: string): QuickActionEntry[] {
  const state = store.getState();
  const conversation = getInboxConversationById(state, conversationId);
  if (!conversation?.status) return [];
  if (isBad(conversation.status)) return getVerticalQuickActionsForBadConversations(conversation);

  const t = getTranslator();
  const texts = t.inbox.quickActions.vertical;
  const { id, contact, highlighted, status, unreadCount } = conversation;
  // The number comes from the stored contact, not from the conversation. If the contact, its
  // handles or a handle of the type PHONE is missing, the result is undefined and there is no row
  // for a call.
  const phone = getContactById(state, contact?.id)?.handles?.find(({ type }) => type === 'PHONE')?.phone;
  const isLimited = isUserLimited(state);
  const leaving = getOpenChat();
  const change = { ids: [id] };

  // Each condition has to give exactly `false` when its row is left out, hence `!!phone`: an empty
  // string would pass the filter at the end. "Move" needs a user who is not limited and a second
  // accessible inbox: with one loaded inbox there is no row, with two there is. For the read
  // status, a count of 0 and an unknown count both offer "Mark as unread"; snoozed and done
  // conversations offer neither.
  const rows: (QuickActionEntry | false)[] = [
    getDivider(true),
    getSnoozeRow(conversation),
    toRow(
      highlighted
        ? { title: texts.unhighlight(), Icon: icons.starOff }
        : { title: texts.highlight(), Icon: icons.star },
      closeThen(() => store.dispatch(toggleHighlight({ id, highlighted: !highlighted }))),
    ),
    !!phone &&
      toRow(
        { title: texts.call(), Icon: icons.phone },
        closeThen(() => callNumber(phone, t)),
      ),
    toRow(
      { title: texts.search(), Icon: icons.search },
      withHaptic(() => replace('Search', { conversationId: id })),
    ),
    !isLimited &&
      // If the inboxes have not loaded, the sheet loads them or shows the failure.
      (getInboxes(state).length === 0 || getAccessibleInboxes(state).length > 1) &&
      toRow(
        { title: texts.move(), Icon: icons.folderInput },
        withHaptic(() => replaceToStackSheet('MoveConversation', { ids: [id], leaving })),
      ),
    toRow(
      { title: texts.share(), Icon: icons.share },
      withHaptic(() => replaceToStackSheet('ShareToTeamchat', { id, conversation, isForwardConversation: true })),
    ),
    status !== 'SNOOZED' &&
      status !== 'DONE' &&
      (unreadCount
        ? toRow(
            { title: texts.read(), Icon: icons.mailOpen },
            closeThen(() => changeReadStatus(change, 'read')),
          )
        : toRow(
            { title: texts.unread(), Icon: icons.mail },
            closeThen(() => changeReadStatus(change, 'unread'), leaving),
          )),
    toRow({ title: texts.spam(), Icon: icons.octagonAlert }, closeThen(setStatus(conversation, 'SPAM'), leaving)),
    getExportRow(id),
    getDivider(),
    !isLimited && getDeleteRow(conversation, leaving),
    toRow(
      { title: texts.about(), Icon: icons.info },
      withHaptic(() => replaceToStackSheet('ContactProfile', { contactId: contact?.id ?? '', conversationId: id })),
    ),
  ];
  // Removes the places of the rows that do not apply. Dividers are entries too and stay.
  return rows.filter((row) => row !== false);
}

/** Moves the conversation into the trash; it is not deleted yet. */
const getDeleteRow = (conversation: InboxConversation, leaving?: string) =>
  toRow(
    {
      title: getTranslator().inbox.quickActions.vertical.delete(),
      Icon: icons.trash2,
      color: colors.lunar.alert,
    },
    closeThen(setStatus(conversation, 'ARCHIVED'), leaving),
  );

/** For conversations in spam or in the trash. */
function getVerticalQuickActionsForBadConversations(conversation: InboxConversation): QuickActionItem[] {
  const t = getTranslator().inbox.quickActions.vertical;
  const leaving = getOpenChat();
  const restore = closeThen(setStatus(conversation, 'OPEN'));
  // In spam, deleting only moves the conversation into the trash by a change of its status. Any
  // other status that comes here gets the rows for the trash below.
  if (conversation.status === 'SPAM')
    return [
      getExportRow(conversation.id),
      toRow({ title: t.restoreFromSpam(), Icon: icons.octagonAlert }, restore),
      getDeleteRow(conversation, leaving),
    ];
  // Unlike the rows that set a status, this one dispatches the deletion itself. It is offered only
  // for a conversation that is already in the trash.
  const remove = () => store.dispatch(deleteConversations({ ids: [conversation.id] }));
  return [
    getExportRow(conversation.id),
    toRow({ title: t.restore(), Icon: icons.folderInput }, restore),
    toRow({ title: t.hardDelete(), Icon: icons.trash2, color: colors.lunar.alert }, closeThen(remove, leaving)),
  ];
}
