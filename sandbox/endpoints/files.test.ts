/*
 * Tests uploading, downloading and listing files over HTTP against a running sandbox. Uploads go
 * through the `upload` helper with the headers from `createHeaders`, while downloads use the
 * `fileUrl` from the responses and send no such headers. One test resets the sandbox between
 * uploads, so ids from before a reset must not be used after it.
 */
import type { FileSystemNode } from '../../src/model/files';
import { createHeaders } from '../testing/httpClient';
import { beginWithSandbox, sandbox } from '../testing/sandbox';

let headers: Record<string, string>;
beginWithSandbox();
beforeAll(async () => {
  headers = await createHeaders();
});

const upload = (body: FormData, usage = 'ATTACHMENT_FILE') =>
  fetch(`${sandbox.origin}/v1/files?usageType=${usage}`, { method: 'POST', headers, body });

test('uploaded files keep their order and can be downloaded completely or in parts', async () => {
  // Three million bytes of 7, with ten 9s from index 1,000,000 to 1,000,009, as the end of `fill`
  // is exclusive. The border between the values shows whether a range starts at the right byte.
  const large = new Uint8Array(3_000_000).fill(7).fill(9, 1_000_000, 1_000_010);
  const form = new FormData();
  // The name has umlauts and spaces to show that it survives the upload unchanged.
  form.append('files', new File([large], 'Grüße aus Köln.bin'));
  form.append('files', new File(['hello'], 'hello.txt', { type: 'text/plain' }));
  const { fileIds } = await (await upload(form)).json();
  // The files are requested in the order of the returned ids, so `first` and `second` match the
  // order of the form only if the upload kept it.
  const query = fileIds.map((id: string) => `fileIds=${id}`).join('&');
  const [first, second] = await (await fetch(`${sandbox.origin}/v1/files?${query}`, { headers })).json();
  expect(first).toMatchObject({ name: 'Grüße aus Köln.bin', fileSizeBytes: large.length });
  expect(await (await fetch(second.fileUrl)).text()).toBe('hello');

  const bytes = await (await fetch(first.fileUrl)).arrayBuffer();
  expect(Buffer.compare(new Uint8Array(bytes), large)).toBe(0);
  // `fileUrl` already has a query, hence the "&". Both ends of a byte range are inclusive, so
  // 999998 to 1000001 are four bytes: two before the border and two after it.
  const part = await fetch(`${first.fileUrl}&headerContentDisposition=attachment`, {
    headers: { range: 'bytes=999998-1000001' },
  });
  expect(part.status).toBe(206);
  expect([...new Uint8Array(await part.arrayBuffer())]).toEqual([7, 7, 9, 9]);
  expect(part.headers.get('content-range')).toBe('bytes 999998-1000001/3000000');
  expect(part.headers.get('content-disposition')).toContain('attachment');
  // A range without a start counts from the end, so "-2" gives the last two bytes of "hello".
  expect(await fetch(second.fileUrl, { headers: { range: 'bytes=-2' } }).then((end) => end.text())).toBe('lo');
  // "hello" has the bytes 0 to 4, so a range starting at 9 cannot be satisfied.
  expect((await fetch(second.fileUrl, { headers: { range: 'bytes=9-' } })).status).toBe(416);
});

test('after a reset an upload gets a new address, since clients may have the old file in their cache', async () => {
  const uploadOne = async () => {
    const form = new FormData();
    form.append('files', new File(['x'], 'x.txt'));
    const { fileIds } = await (await upload(form)).json();
    expect(fileIds).toHaveLength(1);
    return fileIds;
  };
  // Both uploads are the first one after a reset.
  sandbox.control.reset();
  const before = await uploadOne();
  sandbox.control.reset();
  // Both uploads have the same name, content and position after a reset, so only the id can tell
  // them apart.
  expect(await uploadOne()).not.toEqual(before);
});

test('an upload with another field name or usage is refused', async () => {
  const form = new FormData();
  form.append('file', new File(['x'], 'x.txt'));
  expect((await upload(form)).status).toBe(400);
  // The wrong part is removed, so that the second refusal can only come from the usage.
  form.delete('file');
  form.append('files', new File(['x'], 'x.txt'));
  expect((await upload(form, 'SOMETHING')).status).toBe(400);
});

test('the file library lists files with their folders, and the addresses of the files work', async () => {
  const nodes: FileSystemNode[] = await (
    await fetch(`${sandbox.origin}/v1/file-system-nodes?types=FILE&types=DIRECTORY`, { headers })
  ).json();
  const folder = (id?: string | null) => nodes.find((node) => node.id === id && node.type === 'DIRECTORY');
  const picture = nodes.find((node) => node.name === 'stand.png');
  // Goes up two levels: the picture's folder must itself lie in the folder "Bilder".
  expect(folder(folder(picture?.parentNodeId)?.parentNodeId)?.name).toBe('Bilder');
  expect((await fetch(picture?.fileUrl ?? '')).headers.get('content-type')).toBe(picture?.contentType);
});
