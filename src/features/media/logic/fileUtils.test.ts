/*
 * Checks how names from senders become names and paths on the device. The table covers extensions;
 * the other tests cover unsafe characters, length, ids that are addresses, and the download
 * parameter.
 */
import { getFileNames, getFileNameWithExtension, getMediaPath, getSharePath, toDownloadAddress } from './fileUtils';

// A vague type such as that of `customers.csv` gives way to the name's extension. `IMG_1.HEIC`
// gets a second extension because its own stands for another type than JPEG.
test.each([
  ['invoice.pdf', 'application/pdf', 'invoice.pdf'],
  ['my pdf scan', 'application/pdf', 'my pdf scan.pdf'],
  ['pdf', 'application/pdf', 'pdf.pdf'],
  ['photo', 'image/jpeg', 'photo.jpg'],
  ['FOTO.JPG', 'image/jpeg', 'FOTO.JPG'],
  ['bild.jpeg', 'image/jpeg', 'bild.jpeg'],
  ['', 'image/png', '.png'],
  ['data.xyz', 'application/x-unheard-of', 'data.xyz'],
  ['customers.csv', 'application/vnd.ms-excel', 'customers.csv'],
  ['offer.docx', 'application/zip', 'offer.docx'],
  ['IMG_1.HEIC', 'image/jpeg', 'IMG_1.HEIC.jpg'],
  ['notes', undefined, 'notes'],
])('"%s" of type %s is kept as "%s"', (name, type, kept) => {
  expect(getFileNameWithExtension(name, type)).toBe(kept);
});

test('no name or id leads out of the folder for downloads, and none has characters that end a URL', () => {
  const file = { id: '../k7', fileName: '../../app/settings #1.json', contentType: 'application/json' };
  const { localName } = getFileNames(file);
  // The folder makes up two of the parts, so id and name together add just one.
  expect(getMediaPath(localName).split('/')).toHaveLength(3);
  // A "#" left in the name would end the pathname before "json".
  expect(new URL(`file://${getMediaPath(localName)}`).pathname).toMatch(/json$/);
  expect(getSharePath({ id: 'k7', fileName: '..' })).toBe('/cache/share/k7/_');
  expect(getFileNames({ id: 'k7', absoluteFileUrl: 'https://files.test/a/photo.jpg?v=1' }).localName).toBe(
    'k7photo.jpg',
  );
});

test('the name of a file on the device is short enough for its file system and keeps its end', () => {
  const id = 'a'.repeat(36);
  const { name, localName } = getFileNames({ id, fileName: `${'Änderung 😀 '.repeat(20)}.pdf` });
  // The id leaves 219 bytes for the name. "Ä" counts as 4 bytes but takes 2, so the result stays
  // below the limit.
  expect(Buffer.byteLength(localName)).toBeLessThanOrEqual(255);
  expect(localName.startsWith(id)).toBe(true);
  expect(name.endsWith(localName.slice(id.length))).toBe(true);
  expect(localName.length).toBeGreaterThan(150);
});

test('a file that is still being sent is stored under its own name, not under its whole address', () => {
  // The last 40 characters are kept: 36 of the UUID and 4 of ".pdf".
  const id = 'file:///data/user/0/com.corvalinemobile/cache/DocumentPicker/0f8fad5b-d9cb-469f-a165-70867728950e.pdf';
  expect(getFileNames({ id, fileName: 'Plan für Müller.pdf' }).localName).toBe(
    '0f8fad5b-d9cb-469f-a165-70867728950e.pdfPlan für Müller.pdf',
  );
});

test('a download address asks for the file itself, with and without other parameters', () => {
  expect(toDownloadAddress('https://files.test/a?v=1')).toBe(
    'https://files.test/a?v=1&headerContentDisposition=attachment',
  );
  expect(toDownloadAddress('https://files.test/a')).toBe('https://files.test/a?headerContentDisposition=attachment');
  expect(toDownloadAddress('blob:https://app.test/1')).toBe('blob:https://app.test/1');
});
