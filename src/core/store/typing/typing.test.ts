import { reset } from '@/core/store/lifecycle';
import { store } from '@/core/store/store';
import { updateMembers } from '@/core/store/team/team';
import { getConversationTypingMembers, refreshTypingUsers, setUsers, type TypingEvent } from './typing';

const typing = (userId: string, conversationId: string, secondsAgo: number, type: TypingEvent['type'] = 'CHAT') => ({
  userId,
  conversationId,
  type,
  sentAt: new Date(Date.now() - secondsAgo * 1000).toISOString(),
});
const getNames = (conversationId: string) =>
  getConversationTypingMembers(store.getState(), conversationId).map((one) => `${one.firstName} ${one.type}`);

test('a member types in one place at a time, is found by both ids, and stops after some seconds', async () => {
  await store.dispatch(reset());
  store.dispatch(
    updateMembers([
      { id: 'ada', globalId: 'global-ada', firstName: 'Ada' },
      { id: 'bob', globalId: 'global-bob', firstName: 'Bob' },
    ]),
  );
  store.dispatch(setUsers([typing('ada', 'a', 7, 'NOTE'), typing('global-bob', 'a', 5)]));
  expect(getNames('a')).toEqual(['Bob CHAT', 'Ada NOTE']);
  store.dispatch(setUsers([typing('ada', 'b', 1), typing('global-bob', 'a', 8)]));
  expect([getNames('a'), getNames('b')]).toEqual([['Bob CHAT'], ['Ada CHAT']]);
  await store.dispatch(refreshTypingUsers());
  expect([getNames('a'), getNames('b')]).toEqual([[], ['Ada CHAT']]);
});
