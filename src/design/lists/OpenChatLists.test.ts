import type { ChatListHandle } from './chatListHandle';
import { OpenChatLists } from './OpenChatLists';

test('after the upper one of two screens of a conversation has closed, the lower one has its list', () => {
  const lists = new OpenChatLists();
  const [lower, upper] = [{}, {}] as [ChatListHandle, ChatListHandle];
  for (const list of [lower, upper]) lists.add(new Map([['b', list]]));
  expect(lists.get('b')).toBe(upper);
  lists.remove('b', upper);
  expect(lists.get('b')).toBe(lower);
});
