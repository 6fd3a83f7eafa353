/*
 * Offers a button for each bottom sheet and picker, and opens it with sample data. Two records map
 * a button's label to the function that opens the sheet, and one small component turns either
 * record into buttons. The sheets are opened through the navigation service, a plain function, so
 * the records can live outside of any component.
 */
import { sleep } from '@/core/helpers/sleep';
import { openBottomSheet } from '@/core/navigation/navigationService';
import { Modal } from '@/model/modal';
import { CorvalineButton } from '../buttons/CorvalineButton';
import { icons } from '../icons/icons';
import { closeThen } from '../quickActions/menuEntries';
import type { QuickActionEntry } from '../quickActions/types';
import { colors } from '../theme/colors';
import { Sample } from './Sample';

/**
 * The id is the name in lower case, so "Hours" becomes "hours". The pickers below preselect
 * "hours" by that id, and renaming the entry would leave them pointing at nothing.
 */
const options = ['Minutes', 'Hours', 'Days', 'Weeks'].map((name) => ({ id: name.toLowerCase(), name }));

/**
 * Shared by the three sheets with actions. A row's onPress receives the function that closes the
 * sheet and has to call it; nothing else happens in the first three. Delete wraps its work in
 * closeThen, since it goes on to open a second sheet, the confirmation.
 */
const rows: QuickActionEntry[] = [
  { title: 'Snooze', Icon: icons.alarmClock, onPress: (close) => close() },
  { title: 'Mark as unread', Icon: icons.mailOpen, onPress: (close) => close() },
  { title: 'Move', Icon: icons.folder, onPress: (close) => close() },
  { type: 'divider', style: { marginTop: 8 } },
  {
    title: 'Delete',
    Icon: icons.trash2,
    iconStyle: { color: colors.lunar.alert },
    titleStyle: { color: colors.lunar.alert },
    onPress: closeThen(() =>
      openBottomSheet('Confirm', {
        titleProps: { text: 'Delete this conversation?' },
        descriptionProps: { text: 'It moves to the trash, where you find it for 30 days.' },
        buttonProps: { label: 'Delete' },
      }),
    ),
  },
];

/**
 * The horizontal entries of the "Quick actions" sheet. They have no onPress, unlike the rows.
 */
const tiles = [
  { title: 'Note', Icon: icons.stickyNote },
  { title: 'Assign', Icon: icons.userPlus },
  { title: 'Labels', Icon: icons.tag },
  { title: 'Done', Icon: icons.check },
];

/**
 * The key is both the label of the button and its React key. To add a sheet, add an entry here; no
 * other code has to change.
 */
const sheets: Record<string, () => void> = {
  Confirm: () =>
    openBottomSheet('Confirm', {
      titleProps: { text: 'Send the campaign now?' },
      descriptionProps: { text: 'It goes to 1,204 contacts at once. This cannot be undone.' },
      buttonProps: { label: 'Send now' },
    }),
  'Confirm and wait': () =>
    openBottomSheet('AsyncConfirm', {
      titleProps: { text: 'Delete this draft?' },
      descriptionProps: { text: 'The text is gone for good.' },
      buttonProps: { label: 'Delete' },
      // Returns the promise of a sleep of 1500, in place of a slow request, so that the sheet has
      // something to wait for.
      onConfirmed: () => sleep(1500),
    }),
  'Choose one': () =>
    openBottomSheet('SingleSelectBottomSheet', { data: options, selectedId: 'hours', onSelect: () => {} }),
  'Quick actions': () => openBottomSheet('QuickActions', { horizontal: tiles, vertical: rows }),
  'Quick actions with a header': () =>
    openBottomSheet('QuickActions', { header: { title: '3 chats selected' }, vertical: rows }),
  'Message actions': () =>
    openBottomSheet('MessageQuickActions', { quickSelect: { messageId: '1', variant: 'inbox' }, actions: rows }),
  'Notifications are off': () => openBottomSheet('Modal', { modalType: Modal.NotificationsPermissions }),
  'No access': () => openBottomSheet('Modal', { modalType: Modal.NoAccess }),
};

/**
 * Kept apart from the sheets above so that they get a sample of their own. SingleSelect takes one
 * selectedId, MultiSelect an array of selectedIds.
 */
const pickers: Record<string, () => void> = {
  'One of many': () =>
    openBottomSheet('SingleSelect', { title: 'Unit', data: options, selectedId: 'hours', onSelect: () => {} }),
  'Several of many': () =>
    openBottomSheet('MultiSelect', { title: 'Units', data: options, selectedIds: ['hours'], onSelect: () => {} }),
  'Calling code': () => openBottomSheet('SelectCountryCode', {}),
  'Select text': () =>
    openBottomSheet('SelectText', { text: 'Your order 4711 leaves our warehouse on Monday.\n\nKind regards\nMarta' }),
};

/**
 * Buttons appear in the order in which the entries are written, as JavaScript keeps it for text
 * keys. A key that is a whole number, such as "3", would jump to the front.
 */
const Buttons = ({ entries }: { entries: Record<string, () => void> }) =>
  Object.entries(entries).map(([label, open]) => (
    <CorvalineButton key={label} label={label} onPressed={open} style={{ marginBottom: 8 }} />
  ));

export const SheetsSection = () => (
  <>
    <Sample title="bottom sheets">
      <Buttons entries={sheets} />
    </Sample>
    <Sample title="full-height pickers">
      <Buttons entries={pickers} />
    </Sample>
  </>
);
