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

test('files of loads and of live messages are one list, newest first, which a failed load leaves alone', async () => {
  const [message] = platform.control.customerWrites({ conversationId: id, files: ['a.png', 'b.pdf'] });
  await store.dispatch(getAttachments(id));
  const loaded = getFiles();
  expect(loaded.map(({ fileName }) => fileName)).toEqual(expect.arrayContaining(['a.png', 'b.pdf']));
  expect(message).toBeDefined();

  const [first] = loaded;
  const late = file({ id: 'late', fileName: 'late.png', createdAt: '2099-01-01T00:00:00Z' });
  const again = file({ id: first?.id, createdAt: first?.createdAt, blurhash: 'new' });
  store.dispatch(addAttachments({ conversationId: id, attachments: [again, late] }));
  expect(getFiles()).toHaveLength(loaded.length + 1);
  expect(getFiles().slice(0, 2)).toEqual([late, { ...first, blurhash: 'new' }]);

  platform.control.fault({ request: 'GET /v2/attachments', status: 500, times: 5 });
  await store.dispatch(getAttachments(id));
  expect(getAttachmentsHelpers(store.getState(), id)).toEqual({ isLoading: false, isError: true });
  expect(getFiles()).toHaveLength(loaded.length + 1);
});

test('a file of a team chat never lands among those of a conversation', async () => {
  const before = store.getState().attachments;
  const ofTeamChat = { chatId: 'chat', attachments: [file({ id: 'x', createdAt: '2099-01-01T00:00:00Z' })] };
  store.dispatch(addAttachments(ofTeamChat));
  expect(store.getState().attachments).toBe(before);

  await store.dispatch(reset());
  expect(getFiles()).toEqual([]);
});
