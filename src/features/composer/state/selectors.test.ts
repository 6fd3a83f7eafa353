/*
 * Types a letter into a composer and expects the message list of the same place to stay the very
 * same object.
 */
import '@/app/slices';
import { store } from '@/core/store/store';
import { getChatMessagesWithDateDividers as getChatRows } from '@/features/teamchat/state/selectChats';
import { getThreadMessagesWithHeadlessMessages as getThreadRows } from '@/features/teamchat/state/selectThread';
import { getChatMessagesWithDateDividers as getTimelineRows } from '@/features/timeline/state/selectors';
import { write } from './composers';

test.each([
  ['a conversation', getTimelineRows],
  ['a team chat', getChatRows],
  ['a thread', getThreadRows],
])(
  'typing in %s does not make a new list of its messages, which would be drawn again with each letter',
  (id, getRows) => {
    const before = getRows(store.getState(), id);
    store.dispatch(write({ id, text: 'H' }));
    // `toBe` compares identity, so a new array with equal messages would fail too.
    expect(getRows(store.getState(), id)).toBe(before);
  },
);
