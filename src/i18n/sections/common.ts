/*
 * Supplies the texts that several screens share: pickers, tabs, toasts, errors, relative times and
 * single words. Most are plain lists of keys for `texts`; a few members translate a value from the
 * code, such as a route name or a handle type, into a text. `common` is also built by the activity
 * log, which passes it on to form a person's name.
 */
import { platformName } from '@/platform/deviceInfo';
import { format } from '../format';
import { texts } from '../texts';
import type { Lookup, TextKey } from '../types';

/**
 * The keys are route names and must match them exactly, including the space in "Team Chat". After
 * renaming a route, change it here too, or its tab shows the untranslated name.
 */
const tabKeys = new Map<string, TextKey>([
  ['Home', 'tabs.home'],
  ['Team Chat', 'tabs.teamChat'],
  ['Reviews', 'tabs.reviews'],
  ['Profile', 'tabs.profile'],
]);

export const countryCodePicker = (t: Lookup) => ({
  title: () => t('country_code_picker.title'),
  empty: texts(t, 'country_code_picker.empty', ['title', 'description']),
});

export const undo = (t: Lookup) => ({
  deleted: () => t('undo.deleted'),
});

export const memberSelector = (t: Lookup) => ({
  ...texts(t, 'member_selector', ['title', 'select', 'select_all', 'search']),
  empty: texts(t, 'member_selector.empty', ['title', 'description']),
});

export const locations = (t: Lookup) => ({
  title: () => t('locations.title'),
});

export const singleSelectPicker = (t: Lookup) => ({
  ...texts(t, 'single_select_picker', ['title', 'search', 'save']),
  empty: texts(t, 'single_select_picker.empty', ['title', 'description']),
});

export const multiSelectPicker = (t: Lookup) => ({
  ...texts(t, 'multi_select_picker', ['title', 'search', 'save']),
  empty: texts(t, 'multi_select_picker.empty', ['title', 'description']),
});

export const updateDialog = (t: Lookup) => ({
  title: () => t('updateDialog.title'),
  // Store names are not translated. Every platform other than "ios" gets "Google Play".
  description: () => format(t('updateDialog.description'), [platformName === 'ios' ? 'App Store' : 'Google Play']),
});

export const tabs = (t: Lookup) => ({
  getTabName: (routeName: string) => {
    const key = tabKeys.get(routeName);
    // A route without an entry is shown under its own name, so the tab is not left blank.
    return key ? t(key) : routeName;
  },
});

export const toasts = (t: Lookup) => ({
  attachmentSaved: {
    title: () => t('toasts.attachment_saved.title'),
  },
  noConnection: {
    title: () => t('toasts.no_connection.title'),
  },
});

export const search = (t: Lookup) => ({
  // Both "EMAIL" and "MAIL" lead to the same text. Another type gives an empty string, so a caller
  // can test the result before showing it.
  type: (handleType: string) => {
    if (handleType === 'PHONE') return t('search.phone');
    return handleType === 'EMAIL' || handleType === 'MAIL' ? t('search.email') : '';
  },
});

export const common = (t: Lookup) => ({
  ...texts(t, 'common', [
    'more',
    'ok',
    'cancel',
    'new',
    'retry',
    'yesterday',
    'today',
    'email_address_label',
    'goBack',
    'yes',
    'no',
    'unknown_name',
    'success',
    'anonymous',
    'done',
    'me',
    'you',
    'has',
    'have',
    'systemMessage',
    'optInWelcome',
    'seeMore',
    'datePlaceholder',
    'error',
    'saved',
    'undo',
    'later',
    'noPermissions',
    'to',
    'delete',
    'save',
    'sent',
    'at',
    'in',
    'language',
    'create',
    'morning',
    'reactions',
    'choose',
    'member',
    'search',
    'all',
    'date_older',
  ]),
  // A separate text from `to` in the list above; the underscore belongs to the key.
  _to: () => t('common._to'),
  email: texts(t, 'common.email', ['from_member', 'from_contact']),
  // Without an argument the person counts as offline.
  isOnline: (online = false) => t(online ? 'common.online' : 'common.offline'),
  // The text lies in the `compose_message` part of the table, so a change there also shows up
  // here.
  phoneNumberLabel: () => t('compose_message.phone_number_label'),
});

export const errors = (t: Lookup) => ({
  ...texts(t, 'error', [
    'generic_title',
    'generic_message',
    'messageNotSent',
    'emptyMessage',
    'timeout_title',
    'timeout_message',
    'invalid_email',
    'invalid_phone_number',
    'generic',
  ]),
  fatal: {
    ...texts(t, 'error.fatal', ['title', 'description', 'return']),
    // The id fills "{0}" in the text, so the translation decides where it stands.
    event: (id: string) => format(t('error.fatal.event'), [id]),
  },
  auth: texts(t, 'error.auth', ['title', 'description', 'retry', 'logout']),
  // The name differs from the key `toBigAttachmentFiles`, so the text cannot come from the list
  // above.
  attachmentsToBig: () => t('error.toBigAttachmentFiles'),
});

export const modalHelpers = (t: Lookup) => ({
  search: () => t('modal_helpers.search'),
});

export const timestamps = (t: Lookup) => ({
  ...texts(t, 'timestamps', ['in_one_minute', 'in_morning']),
  // Does not switch to the singular: for one minute the caller has to choose the text of
  // `in_one_minute` from the list above.
  inMinutes: (count: number) => format(t('timestamps.in_minutes'), [count]),
  inHours: (count: number) => format(t('timestamps.in_hours'), [count]),
});
