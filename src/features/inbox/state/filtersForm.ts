import { store } from '@/core/store/store';
import { isNoMembers, selectMemberById } from '@/core/store/team/selectors';
import type { PickerResult, SelectOption } from '@/design/select/types';
import { getTranslator } from '@/i18n/getTranslator';
import type { ConversationStatusValue, ConversationTypeValue } from '@/model/conversation';
import type { AssignmentFilterValue, ReadStatusFilterValue, SortByFilterValue } from '@/model/filters';
import { getNameString } from '@/model/names';
import { getChannelDisplayName } from '../logic/channelListItems';
import { getSorting } from './filterSelectors';
import type { InboxFilters } from './types';

/** The ids chosen in a picker, and the summary that its row shows. */
type SelectionFormValue<Id extends string = string> = { value: Id[]; selection: string };

export type FiltersFormValues = {
  sort: { value: SortByFilterValue };
  /** While members are chosen, `value` is 'ALL'. */
  assign: { value: AssignmentFilterValue; selection: SelectionFormValue };
  read: { value: ReadStatusFilterValue };
  channel: SelectionFormValue<ConversationTypeValue>;
  labels: { value: SelectOption[]; selection: string };
};

export const FILTERS_FORM_INITIAL_STATE: FiltersFormValues = {
  sort: { value: 'NEWEST' },
  assign: { value: 'ALL', selection: { value: [], selection: '' } },
  read: { value: 'ALL' },
  channel: { value: [], selection: '' },
  labels: { value: [], selection: '' },
};

export const toSelectionFormValue = <Id extends string>({
  ids = [],
  names = [],
}: Partial<PickerResult<Id>> = {}): SelectionFormValue<Id> => ({ value: ids, selection: names.join(', ') });

function getMemberNames(ids: string[]) {
  const state = store.getState();
  // The names are not known yet, but an empty text would mean that nobody is chosen.
  if (ids.length > 0 && isNoMembers(state)) return '…';
  return ids
    .map((id) => selectMemberById(state, id))
    .map((member) => getNameString(getTranslator(), member?.firstName, member?.lastName, member?.email))
    .join(', ');
}

export const toForm = (filters: InboxFilters): FiltersFormValues => ({
  sort: { value: getSorting(filters, filters.status) },
  assign: {
    value: filters.assignmentStatus[0] ?? 'ALL',
    selection: { value: filters.users, selection: getMemberNames(filters.users) },
  },
  read: { value: filters.readStatus },
  channel: {
    value: filters.conversationType,
    selection: filters.conversationType.map(getChannelDisplayName).join(', '),
  },
  labels: { value: filters.categories, selection: filters.categories.map(({ name }) => name).join(', ') },
});

/** Converts the form to filters. Status, inbox and highlighting are not part of the form, so they keep their values. */
export const toFilters = (
  { sort, assign, read, channel, labels }: FiltersFormValues,
  status: ConversationStatusValue,
): Omit<InboxFilters, 'status' | 'inbox' | 'highlighted'> => ({
  sortBy: { [status]: sort.value },
  assignmentStatus: assign.value === 'ALL' ? [] : [assign.value],
  readStatus: read.value,
  conversationType: channel.value,
  users: assign.selection.value,
  categories: labels.value,
});
