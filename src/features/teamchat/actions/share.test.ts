/*
 * Runs `share` against the test platform and then looks into the chats held there, so the checks
 * rest on what arrived and not only on what was returned. Faults set before a call make a request
 * fail, with or without the message having been stored, and request counts reveal a repeated join
 * or post. The steps of the first test build on each other, since joined groups and unanswered
 * shares outlast a single call. The other tests call `toSharedMessagePayload` directly and need no
 * receiver.
 */
import '@/core/store/account/account';
import '@/core/store/team/team';
import { beginAnew, platform } from '@/core/api/testing/platform';
import { getUserProfile } from '@/core/store/account/actions';
import { getSignedInUserIds } from '@/core/store/account/selectors';
import { store } from '@/core/store/store';
import { getTeamMembers } from '@/core/store/team/actions';
import { selectMembers } from '@/core/store/team/selectors';
import { getTranslator } from '@/i18n/getTranslator';
import type { TimelineMessage } from '@/model/timeline';
import { toSharedMessagePayload } from '../logic/toSharedMessagePayload';
import { searchForGroups } from '../state/chatActions';
import { getGroupsFromSearch } from '../state/selectSearch';
import { share } from './share';

beginAnew();
beforeEach(async () => {
  // The receivers are picked from the members and groups loaded here, and the check for an arrived
  // message compares its author with the signed-in user.
  await store.dispatch(getUserProfile());
  await store.dispatch(getTeamMembers(''));
  await store.dispatch(searchForGroups());
});

/** The ids of the chats whose newest item shares this conversation, with the text "Look". */
const getShared = (conversationId: string) =>
  [...platform.workspace.chatItems].flatMap(([chatId, items]) => {
    // Only the last item counts, and a chat is listed once at most. A message posted twice would
    // therefore not show here, which is why requests are counted as well.
    const last = items.at(-1);
    return last?.sharedConversationId === conversationId && last.text === 'Look' ? [chatId] : [];
  });

test('everybody gets the shared message, also in new chats, and a second attempt skips those who have it', async () => {
  const groups = getGroupsFromSearch(store.getState());
  const own = groups.find(({ isUserInMembers }) => isUserInMembers);
  const foreign = groups.find(({ isUserInMembers }) => !isUserInMembers);
  const ownId = getSignedInUserIds(store.getState()).id;
  const colleague = selectMembers(store.getState()).findLast(({ id }) => id !== ownId);
  const conversationId = [...platform.workspace.conversations.keys()][0] ?? '';
  if (!own || !foreign || !colleague) throw new Error('The demo data lacks somebody to share with');

  // The fault hits the group to be joined: `share` goes through the receivers in order and starts
  // each post before it prepares the next chat.
  platform.control.fault({ request: 'POST /teamchat/v1/messages', status: 500 });
  const count = platform.startCounting();
  const missed = await share([foreign, own, colleague], { conversationId }, 'Look');
  expect(missed.map(({ receiver }) => receiver)).toEqual([foreign]);
  expect(getShared(conversationId)).toHaveLength(2);

  // The failed post came after the join, so the group is already joined in the store. The retry
  // only posts, and the join count below stays at 1 over both calls.
  expect(await share([foreign], { conversationId }, 'Look')).toEqual([]);
  expect(getShared(conversationId)).toEqual(expect.arrayContaining([own.id, foreign.id]));
  expect(getShared(conversationId)).toHaveLength(3);
  expect(count('POST /teamchat/v1/chats/*/members')).toBe(1);

  // The message arrives but the answer is lost.
  platform.control.fault({ request: 'POST /teamchat/v1/messages', status: 503, after: true });
  const [other = ''] = [...platform.workspace.conversations.keys()].slice(1);
  // The post fails, but the timeline then shows the message, so `share` reports no miss.
  expect(await share([own], { conversationId: other }, 'Look')).toEqual([]);
  expect(getShared(other)).toEqual([own.id]);

  // The same, but the check fails too: only the second attempt finds out that the message has arrived.
  const [third = ''] = [...platform.workspace.conversations.keys()].slice(2);
  platform.control.fault({ request: 'POST /teamchat/v1/messages', status: 503, after: true });
  platform.control.fault({ request: 'GET /teamchat/v2/chats/*/timeline', status: 503 });
  // A fresh count leaves out the posts of the steps above.
  const countAgain = platform.startCounting();
  expect(await share([own], { conversationId: third }, 'Look')).toMatchObject([{ receiver: own }]);
  // The first attempt left its key and start time in `unanswered`. This one looks into the
  // timeline before posting, finds the message and stops, so one post covers both calls.
  expect(await share([own], { conversationId: third }, 'Look')).toEqual([]);
  expect(countAgain('POST /teamchat/v1/messages')).toBe(1);
});

test('the preview shows the author of the shared message', () => {
  const sender = { id: '1', firstName: 'Jana', lastName: 'Petersen', messageSource: 'USER' };
  const conversation = { contact: { id: '2', displayName: 'Marta' }, lastActivity: { sentAt: '2020-05-01T10:00:00Z' } };
  const getCard = (message?: Partial<TimelineMessage>, isForwardConversation = false) => {
    const shown = message && { id: '3', attachments: [], ...message };
    const { title, content, timestamp } = toSharedMessagePayload(getTranslator(), {
      message: shown,
      conversation: conversation as never,
      isForwardConversation,
    });
    return [title, content, timestamp];
  };
  expect(getCard({ payload: 'Hi', timestamp: '2020-04-01T10:00:00Z' })).toEqual(['Marta', 'Hi', '01.04.2020']);
  // Without a time of its own the message gets an empty date; that of the conversation's last
  // activity is not used instead.
  expect(getCard({ payload: 'Hi', sentBySource: sender })).toEqual(['Jana Petersen', 'Hi', '']);
  // For a campaign the title stays empty, although the sender has a name.
  expect(getCard({ sentBySource: { ...sender, messageSource: 'CAMPAIGN' } })).toEqual(['', undefined, '']);
  expect(getCard(undefined, true)).toEqual(['Marta', 'To the conversation', '01.05.2020']);
});

// The two kinds of activity carry their time in different fields, and both must lead to the same
// date.
test.each([
  { type: 'NOTE', createdAt: '2020-05-01T10:00:00Z' },
  { type: 'SNOOZE_EXPIRED', snoozeExpiredAt: '2020-05-01T10:00:00Z' },
])('the preview of a shared conversation has a time if its last activity is a $type', (lastActivity) => {
  const conversation = { lastActivity } as never;
  const { timestamp } = toSharedMessagePayload(getTranslator(), { conversation, isForwardConversation: true });
  expect(timestamp).toBe('01.05.2020');
});
