/*
 * Tests how picked files become attachments and what happens when picking fails. Only the three
 * platform pickers are mocked, so the size check, the toast and the alert queue run for real. Each
 * test sets what a picker returns or throws, calls the matching action, and checks the returned
 * list or what the user is shown.
 */
import { Toast } from '@/design/toasts/Toast';
import type { LocalAttachment } from '@/model/files';
import { alertQueue } from '@/platform/alert';
import { openCamera as camera } from '@/platform/camera';
import { openDocumentPicker } from '@/platform/documentPicker';
import { PickerError } from '@/platform/PickerError';
import { openPhotoPicker } from '@/platform/photoPicker';
import { selectFile } from './selectFile';
import { openCamera, selectImage, selectImages, selectVideo } from './selectImages';

jest.mock('@/platform/documentPicker', () => ({ openDocumentPicker: jest.fn() }));
jest.mock('@/platform/photoPicker', () => ({ openPhotoPicker: jest.fn() }));
jest.mock('@/platform/camera', () => ({ openCamera: jest.fn() }));
const documents = jest.mocked(openDocumentPicker);
const photos = jest.mocked(openPhotoPicker);

/**
 * One held file of 49,000,000 bytes leaves room for exactly 1,000,000 more: a total of 50,000,000
 * is accepted, and 50,000,001 is refused.
 */
const held: LocalAttachment[] = [{ id: 'a', name: 'a', uri: 'a', type: 'text/plain', size: 49_000_000 }];

test.each([
  ['exactly the limit', [1_000_000], true],
  ['a byte more', [1_000_001], false],
  ['more in total', [600_000, 600_000], false],
  ['an unknown size', [undefined], true],
])('files are added all together or not at all: %s', async (_, sizes, isTaken) => {
  // The documents carry no type, so it has to be derived from the `.docx` name. The index serves
  // as the URI, which also becomes the id.
  documents.mockResolvedValue(sizes.map((size, index) => ({ uri: `${index}`, name: 'b.docx', size })));
  const result = await selectFile(held);
  expect(result?.length).toBe(isTaken ? held.length + sizes.length : undefined);
  // Both accepted cases pick one file, so the last attachment has the id '0'. A missing size is
  // stored as 1.
  if (result)
    expect(result.at(-1)).toMatchObject({
      id: '0',
      size: sizes[0] ?? 1,
      type: expect.stringMatching(/wordprocessingml/),
    });
});

test('a document of an unknown type is not taken for a PDF', async () => {
  // Neither the picker nor the extension gives a type here, so the general fallback applies.
  documents.mockResolvedValueOnce([{ uri: 'b', name: 'app.log' }]);
  expect(await selectFile([])).toMatchObject([{ name: 'app.log', type: 'application/octet-stream' }]);
});

test('a CSV file can be picked on Android, which has a type of its own for it', async () => {
  // The mock returns the file only if this type was asked for, so the test fails when the type is
  // missing from the allowed list.
  const type = 'text/comma-separated-values';
  // The picker lets the user press only files of the given types.
  documents.mockImplementationOnce(async (types) =>
    types.includes(type) ? [{ uri: 'b', name: 'list.csv', type }] : [],
  );
  expect(await selectFile([])).toMatchObject([{ name: 'list.csv', type }]);
});

test('closing the document picker changes nothing, and the user is told of any other failure', async () => {
  documents.mockRejectedValueOnce(new PickerError('E_PICKER_CANCELLED'));
  // `toBe` checks that the very same array comes back, not a copy.
  expect(await selectFile(held)).toBe(held);
  jest.spyOn(console, 'warn').mockImplementationOnce(() => {});
  documents.mockRejectedValueOnce(new Error('broken'));
  expect(await selectFile(held)).toBeUndefined();
  expect(Toast.getCurrent()?.props?.title).toBe('Sorry, something went wrong');
});

test('photos and videos get a name, a type and an id, even if the picker returns none', async () => {
  // The same asset without a name or type serves both `selectImages` and `selectVideo`, so the
  // type differs only through the fallback of each action: `image/jpeg` or `video/mp4`.
  photos.mockResolvedValue([{ path: 'file:///1' }]);
  jest.mocked(camera).mockResolvedValue({ path: 'file:///2', filename: 'clip.mov' });
  expect(await selectImages()).toEqual([
    { id: 'file:///1', name: 'file:///1', filename: 'file:///1', uri: 'file:///1', type: 'image/jpeg', size: 1 },
  ]);
  expect((await selectVideo())?.[0]?.type).toBe('video/mp4');
  // The held file is at index 0 and the new one at 1. Its extension wins over the `video/mp4`
  // fallback of the camera.
  expect((await openCamera('video', held))?.[1]).toMatchObject({ name: 'clip.mov', type: 'video/quicktime' });
});

test('a refused photo library offers the settings, and closing it does nothing', async () => {
  photos.mockRejectedValueOnce(new PickerError('E_PICKER_CANCELLED'));
  // The cancelled case comes first, while the alert queue is still empty. The refusal below then
  // adds an alert with two buttons, cancel and settings.
  expect([await selectImage(held), alertQueue.getCurrent()]).toEqual([undefined, undefined]);
  photos.mockRejectedValueOnce(new PickerError('E_NO_LIBRARY_PERMISSION'));
  expect([await selectImage(held), alertQueue.getCurrent()?.buttons.length]).toEqual([undefined, 2]);
});
