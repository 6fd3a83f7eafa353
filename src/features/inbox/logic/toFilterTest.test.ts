/*
 * Compares the local filter test with the platform's answers, so that the two cannot drift apart
 * unnoticed. It loads all conversations once, then applies one filter at a time on both sides and
 * expects the same ids in the same order.
 */
import { RestApi } from '@/core/api/RestApi';
import { beginWithPlatform } from '@/core/api/testing/platform';
import type { RootState } from '@/core/store/store';
import { getAppliedFiltersCount, toFlatFilters } from '../state/filterSelectors';
import { EMPTY_FILTERS_PAYLOAD } from '../state/filters';
import type { InboxFilters } from '../state/types';
import { toFilterTest } from './toFilterTest';

beginWithPlatform();

async function ask(filters: InboxFilters) {
  // The large page is there to get the whole list in one answer; a cut list would make the
  // comparison meaningless.
  const { data } = await RestApi.getV2Conversations({ filters: toFlatFilters(filters), page: 0, size: 10_000 });
  return data.items;
}

test('each filter hides the same conversations on the phone as on the platform, and is counted', async () => {
  const all = await ask(EMPTY_FILTERS_PAYLOAD);
  // "OWN" compares the assigned members with this user's id.
  const { data: user } = await RestApi.getUserProfile();
  // The status and the order hide nothing within a list.
  const examples: Omit<InboxFilters, 'status' | 'sortBy'> = {
    assignmentStatus: ['OWN'],
    categories: all.flatMap(({ labels }) => labels).slice(0, 1),
    users: all.flatMap(({ assignedUsers }) => assignedUsers.map(({ id }) => id)).slice(0, 1),
    conversationType: ['MAIL', 'SMS'],
    readStatus: 'UNREAD',
    highlighted: true,
    inbox: all[0]?.inbox ?? EMPTY_FILTERS_PAYLOAD.inbox,
  };
  const check = async ([name, value]: [string, unknown]) => {
    const filters = { ...EMPTY_FILTERS_PAYLOAD, [name]: value };
    const shown = all.filter(toFilterTest(filters, user));
    const answered = await ask(filters);
    // The name stands on both sides only so that a failure tells which filter it was.
    expect([name, shown.map(({ id }) => id)]).toEqual([name, answered.map(({ id }) => id)]);
    // An example has to hide some conversations and leave some. Otherwise two sides that both
    // ignore the filter would agree and pass.
    expect([name, answered.length > 0 && answered.length < all.length]).toEqual([name, true]);
    // These two are views with a title of their own.
    const isView = name === 'inbox' || name === 'highlighted';
    expect([name, getAppliedFiltersCount({ filters } as RootState)]).toEqual([name, isView ? 0 : 1]);
  };
  await Promise.all(Object.entries(examples).map(check));
});
