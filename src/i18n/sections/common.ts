import { platformName } from '@/platform/deviceInfo';
import { format } from '../format';
import type { Lookup, TextKey } from '../types';

const tabKeys = new Map<string, TextKey>([
  ['Home', 'tabs.home'],
  ['Team Chat', 'tabs.teamChat'],
  ['Reviews', 'tabs.reviews'],
  ['Profile', 'tabs.profile'],
]);

export const countryCodePicker = (t: Lookup) => ({
  title: () => t('country_code_picker.title'),
  empty: {
    title: () => t('country_code_picker.empty.title'),
    description: () => t('country_code_picker.empty.description'),
  },
});

export const undo = (t: Lookup) => ({
  deleted: () => t('undo.deleted'),
});

export const memberSelector = (t: Lookup) => ({
  title: () => t('member_selector.title'),
  select: () => t('member_selector.select'),
  selectAll: () => t('member_selector.select_all'),
  search: () => t('member_selector.search'),
  empty: {
    title: () => t('member_selector.empty.title'),
    description: () => t('member_selector.empty.description'),
  },
});

export const locations = (t: Lookup) => ({
  title: () => t('locations.title'),
});

export const singleSelectPicker = (t: Lookup) => ({
  title: () => t('single_select_picker.title'),
  search: () => t('single_select_picker.search'),
  empty: {
    title: () => t('single_select_picker.empty.title'),
    description: () => t('single_select_picker.empty.description'),
  },
  save: () => t('single_select_picker.save'),
});

export const multiSelectPicker = (t: Lookup) => ({
  title: () => t('multi_select_picker.title'),
  search: () => t('multi_select_picker.search'),
  empty: {
    title: () => t('multi_select_picker.empty.title'),
    description: () => t('multi_select_picker.empty.description'),
  },
  save: () => t('multi_select_picker.save'),
});

export const updateDialog = (t: Lookup) => ({
  title: () => t('updateDialog.title'),
  description: () => format(t('updateDialog.description'), [platformName === 'ios' ? 'App Store' : 'Google Play']),
});

export const tabs = (t: Lookup) => ({
  getTabName: (routeName: string) => {
    const key = tabKeys.get(routeName);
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
  type: (handleType: string) => {
    if (handleType === 'PHONE') return t('search.phone');
    return handleType === 'EMAIL' || handleType === 'MAIL' ? t('search.email') : '';
  },
});

export const common = (t: Lookup) => ({
  more: () => t('common.more'),
  ok: () => t('common.ok'),
  cancel: () => t('common.cancel'),
  new: () => t('common.new'),
  retry: () => t('common.retry'),
  yesterday: () => t('common.yesterday'),
  today: () => t('common.today'),
  emailAddressLabel: () => t('common.email_address_label'),
  goBack: () => t('common.goBack'),
  yes: () => t('common.yes'),
  no: () => t('common.no'),
  unknownName: () => t('common.unknown_name'),
  success: () => t('common.success'),
  anonymous: () => t('common.anonymous'),
  done: () => t('common.done'),
  me: () => t('common.me'),
  you: () => t('common.you'),
  has: () => t('common.has'),
  have: () => t('common.have'),
  systemMessage: () => t('common.systemMessage'),
  optInWelcome: () => t('common.optInWelcome'),
  seeMore: () => t('common.seeMore'),
  datePlaceholder: () => t('common.datePlaceholder'),
  error: () => t('common.error'),
  saved: () => t('common.saved'),
  undo: () => t('common.undo'),
  later: () => t('common.later'),
  noPermissions: () => t('common.noPermissions'),
  to: () => t('common.to'),
  delete: () => t('common.delete'),
  save: () => t('common.save'),
  sent: () => t('common.sent'),
  at: () => t('common.at'),
  in: () => t('common.in'),
  _to: () => t('common._to'),
  language: () => t('common.language'),
  create: () => t('common.create'),
  morning: () => t('common.morning'),
  reactions: () => t('common.reactions'),
  choose: () => t('common.choose'),
  member: () => t('common.member'),
  email: {
    fromMember: () => t('common.email.from_member'),
    fromContact: () => t('common.email.from_contact'),
  },
  search: () => t('common.search'),
  all: () => t('common.all'),
  dateOlder: () => t('common.date_older'),
  isOnline: (online = false) => t(online ? 'common.online' : 'common.offline'),
  phoneNumberLabel: () => t('compose_message.phone_number_label'),
});

export const errors = (t: Lookup) => ({
  genericTitle: () => t('error.generic_title'),
  genericMessage: () => t('error.generic_message'),
  messageNotSent: () => t('error.messageNotSent'),
  emptyMessage: () => t('error.emptyMessage'),
  timeoutTitle: () => t('error.timeout_title'),
  timeoutMessage: () => t('error.timeout_message'),
  invalidEmail: () => t('error.invalid_email'),
  invalidPhoneNumber: () => t('error.invalid_phone_number'),
  generic: () => t('error.generic'),
  fatal: {
    title: () => t('error.fatal.title'),
    description: () => t('error.fatal.description'),
    event: (id: string) => format(t('error.fatal.event'), [id]),
    return: () => t('error.fatal.return'),
  },
  auth: {
    title: () => t('error.auth.title'),
    description: () => t('error.auth.description'),
    retry: () => t('error.auth.retry'),
    logout: () => t('error.auth.logout'),
  },
  attachmentsToBig: () => t('error.toBigAttachmentFiles'),
});

export const modalHelpers = (t: Lookup) => ({
  search: () => t('modal_helpers.search'),
});

export const timestamps = (t: Lookup) => ({
  inOneMinute: () => t('timestamps.in_one_minute'),
  inMinutes: (count: number) => format(t('timestamps.in_minutes'), [count]),
  inHours: (count: number) => format(t('timestamps.in_hours'), [count]),
  inMorning: () => t('timestamps.in_morning'),
});
