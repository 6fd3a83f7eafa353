import { beginWithPlatform, platform } from '@/core/api/testing/platform';
import { navigate, navigationRef, replace } from '@/core/navigation/navigationService';
import { reset } from '@/core/store/lifecycle';
import { store } from '@/core/store/store';
import type { TimelineObject } from '@/model/timeline';
import * as haptics from '@/platform/haptics';
import { getTimeline } from '../state/actions';
import '../state/chat';
import { renderScreens } from '../../../../test/renderScreens';
import { getChatPage, getChatSize } from '../state/selectors';
import { getChatParams } from './chatRoute';
import { exitSearch } from './exitSearch';
import { scrollToRepliedMessage } from './scrollToRepliedMessage';

let conversationId: string;
let messageIds: string[];

beginWithPlatform();
beforeAll(() => {
  const { workspace } = platform;
  const [id, entries] = [...workspace.timelines].find(([, one]) => one.length > 200) ?? ['', []];
  conversationId = id;
  messageIds = entries.toReversed().map((entry: TimelineObject) => ('id' in entry ? entry.id : ''));
});
beforeEach(async () => {
  renderScreens();
  await store.dispatch(reset());
});

const open = async (page = 0) => {
  navigate('Chat', { conversationId, page, isFromSearch: page > 0, messageId: page > 0 ? 'hit' : undefined });
  await store.dispatch(getTimeline({ id: conversationId, page, keepPage: true }));
};
/** The id of a message on this page of the timeline. */
const findMessage = (page: number) => messageIds.slice(page * 20, (page + 1) * 20).find(Boolean) ?? '';

test.each([
  ['is scrolled to if it is shown', 0, 20, true],
  ['is loaded and scrolled to if it is two pages on', 2, 60, true],
  ['is not loaded if it is further away, and the phone vibrates', 3, 20, false],
])('an answered message %s', async (_, page, size, isFound) => {
  const vibrate = jest.spyOn(haptics, 'playHaptic');
  await open();
  // Another conversation is open when the message is found. Only the first one's screen must scroll.
  const jump = scrollToRepliedMessage(conversationId, findMessage(page));
  navigate('Chat', { conversationId: 'other' });
  await jump;
  expect(getChatSize(store.getState(), conversationId)).toBe(size);
  expect(getChatParams(conversationId)?.messageId).toBe(isFound ? findMessage(page) : undefined);
  expect(getChatParams('other')).toEqual({ conversationId: 'other' });
  expect(vibrate).toHaveBeenCalledTimes(isFound ? 0 : 1);
  vibrate.mockRestore();
});

test('a message that is found late does not lead away from the one that was pressed after it', async () => {
  await open();
  const late = scrollToRepliedMessage(conversationId, findMessage(2));
  await scrollToRepliedMessage(conversationId, findMessage(0));
  await late;
  expect(getChatParams(conversationId)?.messageId).toBe(findMessage(0));
});

test('if a conversation is open twice, its upper screen scrolls to an answered message', async () => {
  await open();
  navigate('Chat', { conversationId: 'other' });
  replace('Chat', { conversationId });
  await scrollToRepliedMessage(conversationId, findMessage(0));
  expect(navigationRef.getCurrentRoute()?.params).toMatchObject({ conversationId, messageId: findMessage(0) });
});

test('`exitSearch` returns to the newest entries only after a jump to an older page', async () => {
  await open(4);
  exitSearch(conversationId);
  expect(getChatParams(conversationId)).toEqual({ conversationId, page: 0, isFromSearch: false });
  expect(getChatSize(store.getState(), conversationId)).toBe(0);
  expect(getChatPage(store.getState(), conversationId)).toEqual({ current: 0, next: 0, previous: 0 });
  await open();
  exitSearch(conversationId);
  expect(getChatSize(store.getState(), conversationId)).toBe(20);
});
