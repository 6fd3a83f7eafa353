import { startPlatform } from '@/core/api/testing/startPlatform';
import { reset } from '@/core/store/lifecycle';
import { store } from '@/core/store/store';
import type { MessageAttachment } from '@/model/timeline';
import { addAttachments, getAttachments, getAttachmentsHelpers, getChatAttachments } from './attachments';

let platform: Awaited<ReturnType<typeof startPlatform>>;
let id: string;
beforeAll(async () => {
  platform = await startPlatform();
  const timelines = platform.control.world.workspaces.get(platform.workspaceIds[0])?.timelines ?? new Map();
  id = [...timelines.keys()][0] ?? '';
});
afterAll(() => platform.stop());

const file = (more: Partial<MessageAttachment>) => more as MessageAttachment;
const getFiles = () => getChatAttachments(store.getState(), id);

test('loaded files and those of live messages are one list, newest first, and a failed load keeps it', async () => {
  platform.control.customerWrites({ conversationId: id, files: ['a.png', 'b.pdf'] });
  const late = file({ id: 'late', fileName: 'late.png', createdAt: '2099-01-01T00:00:00Z' });
  store.dispatch(addAttachments({ conversationId: id, attachments: [late] }));

  platform.control.fault({ request: 'GET /v2/attachments', status: 500 });
  await store.dispatch(getAttachments(id));
  expect(getAttachmentsHelpers(store.getState(), id)).toEqual({ isLoading: false, isError: true });
  expect(getFiles()).toEqual([late]);

  await store.dispatch(getAttachments(id));
  const loaded = getFiles();
  expect(getAttachmentsHelpers(store.getState(), id)).toEqual({ isLoading: false, isError: false });
  expect(loaded.map(({ fileName }) => fileName)).toEqual(expect.arrayContaining(['a.png', 'b.pdf']));

  const [, second] = loaded;
  const again = file({ id: second?.id, createdAt: second?.createdAt, blurhash: 'new' });
  store.dispatch(addAttachments({ conversationId: id, attachments: [again] }));
  expect(getFiles()).toEqual([late, { ...second, blurhash: 'new' }, ...loaded.slice(2)]);
});

test('a file of the team chat is never added to a conversation', async () => {
  const before = store.getState().attachments;
  const ofTeamChat = { chatId: 'chat', attachments: [file({ id: 'x', createdAt: '2099-01-01T00:00:00Z' })] };
  store.dispatch(addAttachments(ofTeamChat));
  expect(store.getState().attachments).toBe(before);

  await store.dispatch(reset());
  expect(getFiles()).toEqual([]);
});
