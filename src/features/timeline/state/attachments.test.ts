import { beginAnew, platform } from '@/core/api/testing/platform';
import { reset } from '@/core/store/lifecycle';
import { store } from '@/core/store/store';
import { addAttachments as addTeamchatAttachments } from '@/features/teamchat/state/attachments';
import type { TeamchatAttachment } from '@/model/teamChat';
import type { MessageAttachment } from '@/model/timeline';
import { deleteMessage } from './actions';
import { addAttachments, getAttachments, getAttachmentsHelpers, getChatAttachments } from './attachments';

let id: string;
beginAnew();
beforeEach(() => {
  [id = ''] = platform.workspace.timelines.keys();
});

const file = (more: Partial<MessageAttachment>) => more as MessageAttachment;
const getFiles = () => getChatAttachments(store.getState(), id);

test('loaded files and those of live messages are one list, newest first, and a failed load keeps it', async () => {
  platform.control.customerWrites({ conversationId: id, files: ['a.png', 'b.pdf'] });
  const late = file({ id: 'late', fileName: 'late.png', createdAt: '2099-01-01T00:00:00Z' });
  store.dispatch(addAttachments({ conversationId: id, attachments: [late] }));

  platform.control.fault({ request: 'GET /v2/attachments', status: 500 });
  await store.dispatch(getAttachments(id));
  expect(getAttachmentsHelpers(store.getState(), id)).toMatchObject({ isLoading: false, isError: true });
  expect(getFiles()).toEqual([late]);

  await store.dispatch(getAttachments(id));
  const loaded = getFiles();
  expect(getAttachmentsHelpers(store.getState(), id)).toMatchObject({ isLoading: false, isError: false });
  expect(loaded.map(({ fileName }) => fileName)).toEqual(expect.arrayContaining(['a.png', 'b.pdf']));

  const [first] = loaded;
  const again = file({ ...first, blurhash: 'new', absoluteFileUrl: 'another address of the same file' });
  store.dispatch(addAttachments({ conversationId: id, attachments: [again, late] }));
  expect(getFiles()).toEqual([late, { ...first, blurhash: 'new' }, ...loaded.slice(1)]);
});

test('a load brings no deleted file back and removes none that came meanwhile', async () => {
  platform.control.customerWrites({ conversationId: id, files: ['a.png', 'b.pdf'] });
  const [message] = platform.control.customerWrites({ conversationId: id, files: ['gone.png'] });
  const messageId = message && 'id' in message ? message.id : '';
  await store.dispatch(getAttachments(id));
  expect(getFiles()[0]?.fileName).toBe('gone.png');

  // Both answers were made before the message was deleted.
  const deleting = { id: messageId, conversationId: id };
  const all = { items: getFiles(), page: { current: 0, next: null, previous: null } };
  store.dispatch(getAttachments.pending('load', id));
  store.dispatch(deleteMessage.pending('deletion', deleting));
  store.dispatch(deleteMessage.fulfilled('', 'deletion', deleting));
  const live = file({ id: 'live', fileName: 'live.png', createdAt: '2099-01-02T00:00:00Z' });
  store.dispatch(addAttachments({ conversationId: id, attachments: [live] }));
  store.dispatch(getAttachments.fulfilled(all, 'load', id));
  expect(getFiles()).toEqual([live, ...all.items.slice(1)]);

  // Deleted without a live event.
  store.dispatch(getAttachments.pending('later', id));
  store.dispatch(getAttachments.fulfilled({ ...all, items: all.items.slice(2) }, 'later', id));
  expect(getFiles()).toEqual(all.items.slice(2));
});

test('a file of the team chat is never added to a conversation', () => {
  const before = store.getState().attachments;
  store.dispatch(addTeamchatAttachments({ chatId: id, attachments: [{ id: 'of the team' } as TeamchatAttachment] }));
  expect(store.getState().attachments).toBe(before);
});

test('a reset removes all files', async () => {
  store.dispatch(addAttachments({ conversationId: id, attachments: [file({ id: 'a' })] }));
  await store.dispatch(reset());
  expect(getFiles()).toEqual([]);
});
