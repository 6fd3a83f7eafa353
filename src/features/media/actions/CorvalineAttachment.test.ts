import { beginAnew, platform } from '@/core/api/testing/platform';
import { Toast } from '@/design/toasts/Toast';
import type { LocalAttachment } from '@/model/files';
import { textFile } from '../../../../test/textFile';
import { CorvalineAttachment } from './CorvalineAttachment';

beginAnew();
beforeEach(() => Toast.hide());

const file = (id: string, more: Partial<LocalAttachment> = {}) => ({ ...textFile(id), ...more });
const getFile = (id = '') => platform.workspace.files.get(id);
const getPaths = () => platform.control.received('POST *').map(({ url }) => url);

test('stored files come first and are not sent again, then files in one request, then GIFs', async () => {
  const gif = { variant: 'giphy' } as const;
  const all = [file('b'), file('c', gif), file('a', { ...gif, fileId: 'stored' }), file('d')];
  const [stored, b, d, c, ...rest] = await new CorvalineAttachment(all).uploadForConversation('ATTACHMENT_MAIL');
  expect([stored, getFile(b)?.name, getFile(d)?.name, getFile(c)?.contentType, rest]).toEqual([
    'stored',
    'b.txt',
    'd.txt',
    'image/gif',
    [],
  ]);
  expect(getPaths()).toEqual(['/v1/files?usageType=ATTACHMENT_MAIL', '/v1/files/giphy']);
});

test('the file of a header is uploaded only if it is not stored yet, and only once', async () => {
  const upload = (...files: LocalAttachment[]) => new CorvalineAttachment(files).uploadForWhatsAppHeader();
  expect([await upload(), await upload(file('a', { fileId: 'stored' })), getPaths()]).toEqual([null, 'stored', []]);
  const header = file('a');
  const [draft, message] = await Promise.all([upload(header), upload(header)]);
  expect([getFile(draft ?? '')?.name, message, getPaths().length]).toEqual(['a.txt', draft, 1]);
});

test('of several that wait for a failing upload, only one uploads the file again', async () => {
  platform.control.fault({ request: 'POST /v1/files', status: 500 });
  const header = file('a');
  const upload = () => new CorvalineAttachment([header]).uploadForWhatsAppHeader();
  const [first, second, third] = await Promise.allSettled([upload(), upload(), upload()]);
  expect([first.status, second.status, getPaths().length]).toEqual(['rejected', 'fulfilled', 2]);
  expect(third).toEqual(second);
});

test('a file is uploaded only once for messages, and again for another use', async () => {
  const [a, gif] = [file('a'), file('b', { variant: 'giphy' })];
  const upload = (...files: LocalAttachment[]) =>
    new CorvalineAttachment(files).uploadForConversation('ATTACHMENT_MAIL');
  const [first] = await upload(a);
  const both = await upload(a, gif);
  expect([both[0], await upload(a, gif)]).toEqual([first, both]);
  expect(getPaths()).toHaveLength(2);
  await new CorvalineAttachment([a]).uploadForTeamChat();
  expect(getPaths()).toHaveLength(3);

  const files = [file('c'), file('d', { variant: 'giphy' }), file('e', { variant: 'giphy' })];
  const [draft, message] = await Promise.all([upload(...files), upload(...files)]);
  expect(message).toEqual(draft);
  expect(getPaths()).toHaveLength(6);
});

test.each([
  ['the reason', 409, { userErrorMessage: 'Too large' }, 'Too large'],
  ['a general text if the answer has no reason', 409, {}, 'Sorry, something went wrong'],
  ['the same text if the platform has not stored the file', 200, { fileIds: [] }, 'Sorry, something went wrong'],
])('a failed upload rejects and shows %s', async (_, status, body, title) => {
  platform.control.fault({ request: 'POST /v1/files', status, body });
  await expect(new CorvalineAttachment([file('a')]).uploadForTeamChat()).rejects.toThrow();
  expect(Toast.getCurrent()).toMatchObject({ type: 'error', props: { title }, autoHide: false, isVisible: true });
});
