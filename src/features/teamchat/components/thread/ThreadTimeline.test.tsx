/*
 * Tests `ThreadTimeline` in a rendered route against the test platform. The first test covers the
 * loading sign for older replies, the second the moment at which a thread is marked as read. Both
 * take a reply from the demo data to find a real chat and thread, and set `thread` before opening
 * the route.
 */
import { act, screen, waitFor } from '@testing-library/react';
import type { ComponentProps } from 'react';
import '@/app/slices';
import { forgetAnswers } from '@/core/api/responseCache';
import { beginWithPlatform, platform } from '@/core/api/testing/platform';
import { sleep } from '@/core/helpers/sleep';
import { store } from '@/core/store/store';
import { hearItem } from '@/core/unread/unread';
import { sendingBegun } from '@/features/composer/state/composers';
import type { TeamchatTimelineItem } from '@/model/teamChat';
import { renderRoutes } from '../../../../../test/renderRoutes';
import { getThreadTimeline } from '../../state/messageActions';
import { ThreadTimeline } from './ThreadTimeline';

beginWithPlatform();

/**
 * `Thread` is opened as a route without props of its own, so each test leaves them here first.
 */
let thread: ComponentProps<typeof ThreadTimeline>;
const Thread = () => <ThreadTimeline {...thread} />;

test('a thread shows that it loads an older reply, also while a new one is being sent', async () => {
  const reply = [...platform.workspace.chatItems.values()].flat().find(({ parentId }) => parentId);
  if (!reply?.parentId) throw new Error('The demo data has no thread');
  const { chatId, parentId: threadId } = reply;
  // A page has 15 replies.
  const replies = Array.from({ length: 16 }, (_, index) => ({ ...reply, id: `${index}`, text: `Reply ${index}` }));
  platform.workspace.chatItems.get(chatId)?.push(...replies);
  // Says that there are 16 replies while the first page brings 15, so one is still to come.
  thread = { chatId, threadId, parent: { replies: { total: 16 } } as TeamchatTimelineItem };
  await renderRoutes({ Thread }).open('Thread');
  await screen.findByText('Reply 15');

  const sending = { id: 'new', text: 'Hello', files: [], subject: '', replyTo: '', workspaceId: '', at: 0, after: '' };
  const target = { type: 'THREAD' as const, chatId, threadId };
  // Adds a 16th row that is still being sent. If the rows were compared with the total of 16, the
  // thread would seem whole and the loading sign would vanish.
  act(() => void store.dispatch(sendingBegun({ ...sending, place: threadId, target })));
  screen.getByText('Hello');
  screen.getByLabelText('Loading');
});

test('replies that arrived since the last visit stay unread until they have loaded', async () => {
  const reply = [...platform.workspace.chatItems.values()].flat().find(({ parentId }) => parentId);
  const { chatId = '', parentId } = reply ?? {};
  const threadId = parentId ?? '';
  thread = { chatId, threadId };
  // Stands for the earlier visit: its replies are in the store when the screen opens, so the list
  // can show them before the new answer.
  await store.dispatch(getThreadTimeline({ id: threadId }));
  const [workspaceId] = platform.workspaceIds;
  store.dispatch(hearItem({ workspaceId, itemId: 'unseen', place: { type: 'THREAD', threadId } }));
  // As after a return to the app.
  forgetAnswers();
  // Holds back the timeline's answer until `resolve` is called, which gives the test a stretch of
  // time with only old replies on screen.
  const answer = Promise.withResolvers<void>();
  platform.control.fault({ request: 'GET /teamchat/v1/threads/*/timeline', hold: answer.promise });
  // Starts after the first load, so only requests from here on are counted.
  const count = platform.startCounting();
  await renderRoutes({ Thread }).open('Thread');
  // Long enough for a request that is sent at once.
  await act(() => sleep(200));
  const read = 'PUT /teamchat/v1/messages/*/read';
  // The stored replies are visible by now, yet the unseen one has not come, so nothing may be
  // marked as read.
  expect(count(read)).toBe(0);
  answer.resolve();
  await waitFor(() => expect(count(read)).toBe(1));
});
