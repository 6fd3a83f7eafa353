import { reset } from '@/core/store/lifecycle';
import { store } from '@/core/store/store';
import { getTeamMembers } from '@/core/store/team/actions';
import '@/core/store/account/account';
import '@/core/store/team/team';
import type { Member } from '@/model/people';
import { EMPTY_FILTERS_PAYLOAD } from './filters';
import { FILTERS_FORM_INITIAL_STATE, toFilters, toForm } from './filtersForm';
import type { InboxFilters } from './types';

const ada = { id: 'ada', firstName: 'Ada', lastName: 'Lang' } as Member;

beforeAll(() => {
  store.dispatch(getTeamMembers.fulfilled([ada], '', ''));
});

test.each<[string, Partial<InboxFilters>, object]>([
  ['no filter', {}, FILTERS_FORM_INITIAL_STATE],
  ['the usual order of snoozed ones', { status: 'SNOOZED', sortBy: {} }, { sort: { value: 'SNOOZED_UNTIL' } }],
  ['another order', { sortBy: { OPEN: 'OLDEST', DONE: 'LONGEST_WAITING' } }, { sort: { value: 'OLDEST' } }],
  ['an assignment', { assignmentStatus: ['OWN'] }, { assign: { value: 'OWN' } }],
  [
    'members, one of them unknown',
    { users: ['ada', 'gone'] },
    { assign: { value: 'ALL', selection: { value: ['ada', 'gone'], selection: 'Ada Lang, Unknown' } } },
  ],
  [
    'channels and labels',
    { conversationType: ['LIVE_CHAT', 'MAIL'], categories: [{ id: '1', name: 'Offer' }], readStatus: 'UNREAD' },
    { channel: { selection: 'Live Chat, Email' }, labels: { selection: 'Offer' }, read: { value: 'UNREAD' } },
  ],
])('the form shows and returns %s', (_, changes, expected) => {
  const filters = { ...EMPTY_FILTERS_PAYLOAD, ...changes };
  const form = toForm(filters);
  expect(form).toMatchObject(expected);
  expect({ ...filters, ...toFilters(form, filters.status) }).toEqual({
    ...filters,
    sortBy: { [filters.status]: form.sort.value },
  });
});

test('calls no member unknown before the members have loaded', async () => {
  await store.dispatch(reset());
  const { selection } = toForm({ ...EMPTY_FILTERS_PAYLOAD, users: ['ada'] }).assign;
  expect(selection).toEqual({ value: ['ada'], selection: '…' });
});
