/*
 * Checks which rows the menus of a chat message and of a reply offer, depending on author, type
 * and current screen. Each case puts the same message into the store twice, as part of a chat and
 * of a thread, then compares the titles of both menus. Dividers are compared too, as they depend
 * on the rows around them.
 */
import '@/core/store/account/account';
import { getUserProfile } from '@/core/store/account/actions';
import { store } from '@/core/store/store';
import type { CurrentUser } from '@/model/people';
import type { TeamchatTimelineItem } from '@/model/teamChat';
import { renderRoutes } from '../../../../test/renderRoutes';
import { getChatTimeline, getThreadTimeline } from '../state/messageActions';
import { getThreadMessageActions, getV2TeamChatMessageActions } from './messageMenu';

beforeAll(() => {
  // The menu compares the author with the signed-in user, so without this profile no message would
  // count as one's own.
  store.dispatch(getUserProfile.fulfilled({ id: 'me', globalId: 'g' } as CurrentUser, '', undefined));
});

const mine = {
  id: 'm',
  type: 'MESSAGE',
  text: 'Hi',
  createdByUser: { id: 'me', globalId: 'g' },
  createdAt: '2027-01-01',
};
const theirs = { createdByUser: { id: 'you', globalId: 'y' } };
const [edit, answer, copy, remove] = ['Edit message', 'Reply in the thread', 'Copy message', 'Delete message'];

// The last two columns are the rows for a message and for a reply. A reply never offers to open a
// thread. The deleted message has no row before the deletion, so only the leading divider remains:
// `['-', remove]` and not `['-', '-', remove]`.
test.each<[string, object, string, string[], string[]]>([
  ['one’s own', {}, 'TeamchatChat', ['-', edit, answer, copy, '-', remove], ['-', edit, copy, '-', remove]],
  ['a colleague’s', theirs, 'TeamchatChat', ['-', answer, copy], ['-', copy]],
  ['one’s own outside of a chat', {}, 'Search', ['-', answer, copy, '-', remove], ['-', copy, '-', remove]],
  ['a deleted one', { type: 'DELETED_THREAD_PARENT', text: '' }, 'Search', ['-', remove], ['-', remove]],
])('what can be done with %s, and with a reply of that kind', async (_, changes, route, rows, replyRows) => {
  const page = { current: 0, next: null, previous: null };
  const answered = { items: [{ ...mine, ...changes } as TeamchatTimelineItem], page };
  store.dispatch(getChatTimeline.fulfilled(answered, '', { id: 'chat' }));
  store.dispatch(getThreadTimeline.fulfilled(answered, '', { id: 'parent' }));
  // The menus read the current route when they are built, so it has to be open before they are
  // requested.
  await renderRoutes({ TeamchatChat: () => null, Search: () => null }).open(route);

  const toTitles = (actions: ReturnType<typeof getV2TeamChatMessageActions>) =>
    actions.map((entry) => (entry.type === 'divider' ? '-' : entry.title));
  expect(toTitles(getV2TeamChatMessageActions('chat', 'm'))).toEqual(rows);
  expect(toTitles(getThreadMessageActions('chat', 'parent', 'm'))).toEqual(replyRows);
});
