import { reset } from '@/core/store/lifecycle';
import { store } from '@/core/store/store';
import '@/core/store/account/account';
import { useThemeStore } from '@/design/theme/themeStore';
import { i18n } from '@/i18n/i18n';
import type { WorkspaceInbox } from '@/model/conversation';
import { getListDrawerInboxes } from '../actions/getListDrawerInboxes';
import { onDrawerItemPress } from '../actions/onDrawerItemPress';
import { fetchInboxes } from './actions';
import { EMPTY_FILTERS_PAYLOAD, setFilters } from './filters';
import { getSectionedInboxes } from './getSectionedInboxes';
import { getInboxById, getIsSelectedInbox } from './inboxSelectors';
import type { InboxFilters } from './types';

const inbox = (id: string, name: string, more: Partial<WorkspaceInbox> = {}): WorkspaceInbox => ({
  id,
  name,
  accessAllowed: true,
  notificationsEnabled: true,
  ...more,
});
const inboxes = [
  inbox('s', 'support'),
  inbox('m', 'Accounts', { notificationsEnabled: false }),
  inbox('x', 'Board', { accessAllowed: false }),
  inbox('h', 'Hamburg'),
];

beforeEach(async () => {
  await i18n.changeLocale('en');
  await store.dispatch(reset());
  store.dispatch(fetchInboxes.fulfilled(inboxes, '', undefined));
});

test('groups the inboxes to which a conversation can be moved by access', () => {
  const getNames = (query?: string, excluded?: { id: string }) =>
    getSectionedInboxes(store.getState(), query, excluded).map(({ type, data }) => [
      type,
      ...data.map(({ name }) => name),
    ]);
  expect(getNames()).toEqual([
    ['IGNORE', 'Accounts', 'Hamburg', 'support'],
    ['DIVIDER', 'Board'],
  ]);
  expect(getNames('', { id: 'h' })[0]).toEqual(['IGNORE', 'Accounts', 'support']);
  expect(getNames('bord')).toEqual([['IGNORE', 'Board']]);
  expect(getNames('xyzzy')).toEqual([]);
  expect(getInboxById(store.getState(), 'gone')).toBeNull();
});

test.each<[string, Partial<InboxFilters>]>([
  ['main', {}],
  ['main:OWN', { assignmentStatus: ['OWN'] }],
  ['main:ARCHIVED', { status: 'ARCHIVED', assignmentStatus: ['OWN'] }],
  ['h:UNREAD', { inbox: { id: 'h', name: 'Hamburg' }, readStatus: 'UNREAD', highlighted: true }],
])('marks the row %s', (identifier, filters) => {
  store.dispatch(setFilters({ filters }));
  expect(getIsSelectedInbox(store.getState(), identifier)).toBe(true);
  expect(getIsSelectedInbox(store.getState(), '')).toBe(false);
});

test('lists the inboxes of the drawer, whose views replace all filters but the status', () => {
  const counters = { s: 5, m: 7 };
  const getRows = () => getListDrawerInboxes(store.getState(), counters);
  expect(getRows().map(({ title, count }) => [title, count])).toEqual([
    ['Hamburg', 0],
    ['support', 5],
    ['Accounts', 0],
  ]);
  expect(getRows()).toBe(getRows());
  getRows()[0]?.onPress?.(true);
  expect(getRows().map(({ expanded }) => expanded)).toEqual([true, false, false]);

  store.dispatch(setFilters({ filters: { status: 'SNOOZED', users: ['ada'] } }));
  getRows()[0]
    ?.options?.find(({ title }) => title === 'Unread')
    ?.onPress?.();
  expect(store.getState().filters).toEqual({
    ...EMPTY_FILTERS_PAYLOAD,
    status: 'SNOOZED',
    readStatus: 'UNREAD',
    inbox: inboxes[3],
  });
  expect(getRows()[0]?.expanded).toBe(true);
  onDrawerItemPress({ status: 'SPAM' })();
  expect(store.getState().filters).toEqual({ ...EMPTY_FILTERS_PAYLOAD, status: 'SPAM' });
  expect(getRows()[0]?.expanded).toBe(false);
});

test('the inboxes of the drawer change with the theme and the language, even if the store stays the same', async () => {
  const counters = {};
  const getMuted = () => getListDrawerInboxes(store.getState(), counters).at(-1);
  const { setTheme } = useThemeStore.getState();
  setTheme('LIGHT');
  const { iconProps } = getMuted() ?? {};
  setTheme('DARK');
  expect(getMuted()?.iconProps?.color).not.toBe(iconProps?.color);
  expect(getMuted()?.options?.[0]?.title).toBe('All conversations');
  await i18n.changeLocale('de');
  expect(getMuted()?.options?.[0]?.title).toBe('Alle Unterhaltungen');
});
