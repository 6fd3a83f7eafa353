import type { AsyncThunk } from '@reduxjs/toolkit';
import { logout } from '@/core/store/lifecycle';
import { store } from '@/core/store/store';
import type { TimelineMessage, TimelineNote, TimelineObject } from '@/model/timeline';
import {
  deleteMessage,
  getTimeline,
  reactToMessage,
  readMessage,
  resendMessage,
  sendMessage,
  updateNoteReaction,
} from './actions';
import { addEntityToChat } from './chat';
import { addNote, deleteNote, editNote } from './noteActions';
import { getChatMessage, getChatMessages } from './selectors';

const conversationId = 'c';
const message = {
  timelineType: 'MESSAGE',
  id: 'm',
  timestamp: '2024-03-01T10:00:00.000Z',
  deliveryStatus: 'FAILED',
  readStatus: 'UNREAD',
  reactions: [{ actor: 'CONTACT', emoji: '❤️' }],
} as unknown as TimelineMessage;
const note = {
  timelineType: 'NOTE',
  noteId: 'n',
  conversationId,
  timestamp: '2024-03-01T09:00:00.000Z',
  content: 'Ask @Ada',
  // As in some live events.
  reactions: null,
} as unknown as TimelineNote;

const getAll = () => getChatMessages(store.getState(), conversationId);
const get = (key: string) => getChatMessage(store.getState(), conversationId, key);

beforeEach(() => {
  store.dispatch(logout.pending('', undefined));
  store.dispatch(addEntityToChat({ id: conversationId, update: [message, note] }));
});

const mention = 'Ask @[Bob](4)';
const thumbs = [{ emojiUnicode: '👍', userIds: ['me'], users: [] }];

// biome-ignore lint/suspicious/noExplicitAny: the table has thunks with different arguments
type AnyThunk = AsyncThunk<any, any, any>;
test.each<[string, AnyThunk, object, () => unknown, unknown]>([
  ['a message sent again', resendMessage, { id: 'm' }, () => get('m'), { deliveryStatus: 'LOADING' }],
  ['a deleted message', deleteMessage, { id: 'm' }, () => getAll().length, 1],
  ['a read message', readMessage, { messageId: 'm' }, () => get('m'), { readStatus: 'READ' }],
  [
    'a message with a new reaction',
    reactToMessage,
    { id: 'm', emoji: '👍', sender: { id: 'me' } },
    () => get('m'),
    { reactions: [{ emoji: '❤️' }, { actor: 'USER', emoji: '👍', user: { id: 'me' } }] },
  ],
  [
    'a note with a new reaction',
    updateNoteReaction,
    { noteId: 'n', reaction: '👍', operation: 'add', userId: 'me' },
    () => get('n'),
    { reactions: thumbs },
  ],
  ['an edited note', editNote, { content: mention, fallback: note }, () => get('n'), { content: 'Ask @Bob' }],
  ['a deleted note', deleteNote, { noteId: 'n' }, () => getAll().length, 1],
])('%s changes at once, and changes back when the platform refuses', (_, thunk, change, look, expected) => {
  const before = getAll();
  const argument = { conversationId, ...change };
  store.dispatch(thunk.pending('r', argument));
  if (typeof expected === 'object') expect(look()).toMatchObject(expected as object);
  else expect(look()).toBe(expected);
  store.dispatch(thunk.rejected(null, 'r', argument));
  expect(getAll()).toEqual(before);
});

test.each([
  ['sent again', resendMessage],
  ['deleted', deleteMessage],
])('a load that started before the answer does not undo that a message was %s', (_, thunk: AnyThunk) => {
  const load = { id: conversationId, keepPage: true };
  const old = { id: conversationId, messages: [message, note], page: { current: 0, next: null, previous: 0 } };
  const change = { id: 'm', conversationId };
  store.dispatch(getTimeline.pending('before', load));
  store.dispatch(thunk.pending('r', change));
  store.dispatch(getTimeline.fulfilled(old, 'before', load));
  store.dispatch(getTimeline.pending('during', load));
  store.dispatch(thunk.fulfilled(undefined, 'r', change));
  const changed = getAll();
  store.dispatch(getTimeline.fulfilled(old, 'during', load));
  expect(getAll()).toEqual(changed);
  expect(changed).not.toContainEqual(message);

  // A later load wins: the message can have failed again.
  store.dispatch(getTimeline.pending('after', load));
  store.dispatch(getTimeline.fulfilled(old, 'after', load));
  expect(getAll()).toEqual([message, note]);
});

test('the answers to a new and to an edited note keep a reaction that was added meanwhile', () => {
  const edit = { content: mention, fallback: note };
  const edited = { ...note, content: 'Ask @Bob' };
  store.dispatch(editNote.pending('r', edit));
  store.dispatch(addEntityToChat({ id: conversationId, update: [{ ...edited, reactions: thumbs }] }));
  store.dispatch(editNote.fulfilled(edited, 'r', edit));
  expect(get('n')).toMatchObject({ content: 'Ask @Bob', reactions: thumbs });
  store.dispatch(addNote.fulfilled({ ...edited, reactions: [] }, 'r', { note }));
  expect(get('n')).toMatchObject({ reactions: thumbs });
});

test('the late answer to a sent message keeps a reaction and the delivery status that came before it', () => {
  const sent = { ...message, id: 's', deliveryStatus: 'SENT', reactions: [] } as TimelineMessage;
  const argument = { conversationId } as Parameters<typeof sendMessage>[0];
  store.dispatch(sendMessage.pending('r', argument));
  store.dispatch(addEntityToChat({ id: conversationId, update: [sent], isNew: true }));
  const news = { deliveryStatus: 'READ', reactions: [{ actor: 'CONTACT', emoji: '👍' }] };
  store.dispatch(addEntityToChat({ id: conversationId, update: [{ ...sent, ...news } as TimelineObject] }));
  store.dispatch(sendMessage.fulfilled({ objects: [sent], conversation: { id: conversationId } }, 'r', argument));
  expect(get('s')).toMatchObject(news);
});

test('a change of an entry that is not loaded stores nothing', () => {
  store.dispatch(readMessage.pending('r', { conversationId, messageId: 'y' }));
  expect(getAll()).toEqual([message, note]);
});
