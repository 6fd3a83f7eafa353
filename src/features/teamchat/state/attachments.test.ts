/*
 * Feeds the store with fulfilled actions instead of requests, and checks that the files are merged
 * by time whichever action brings them.
 */
import { store } from '@/core/store/store';
import type { TeamchatAttachment, TeamchatTimelineItem } from '@/model/teamChat';
import { addAttachments } from './attachments';
import { getAttachments, sendTeamchatMessage } from './messageActions';
import { getAttachmentsReach, getChatAttachments } from './selectAttachments';

const { dispatch, getState } = store;

test("a chat's files are one list, newest first, whether loaded, sent or told live", () => {
  const toFile = (id: string, day: number) => ({ id, createdAt: `2024-03-0${day}T00:00:00Z` }) as TeamchatAttachment;
  const getIds = () => getChatAttachments(getState(), 'chat').map(({ id }) => id);
  const argument = { chatId: 'chat', text: '' };
  const sent = { createdAt: '2024-03-04T00:00:00Z', attachments: [toFile('sent', 4)] } as TeamchatTimelineItem;
  dispatch(sendTeamchatMessage.fulfilled(sent, '', argument));
  // Nothing has been loaded yet, so there is no list that the sent file could join.
  expect(getIds()).toEqual([]);

  const load = (files: TeamchatAttachment[], current: number, keepPage?: boolean) => {
    const page = { current, next: current + 1, previous: 0 };
    dispatch(getAttachments.fulfilled({ items: files, page }, '', { id: 'chat', keepPage }));
  };
  load([toFile('new', 3), toFile('old', 1)], 3);
  dispatch(sendTeamchatMessage.fulfilled(sent, '', argument));
  dispatch(addAttachments({ chatId: 'chat', attachments: [toFile('live', 5)] }));
  // The days are 5, 4, 3 and 1, although the files arrived in another order.
  expect(getIds()).toEqual(['live', 'sent', 'new', 'old']);
  // The answer lacks the file "sent": its message was deleted during a lost connection.
  load([toFile('live', 5), toFile('new', 3)], 0, true);
  // "sent" lies between the days 5 and 3 of the answer and is missing there, so it goes. "old" is
  // older than the whole answer and stays.
  expect(getIds()).toEqual(['live', 'new', 'old']);
  // The answer was page 0, but keepPage retains the reach of the earlier load.
  expect(getAttachmentsReach(getState(), 'chat').page.current).toBe(3);
});
