import type { FileSystemNode, LocalAttachment } from '@/model/files';
import { addLibraryFiles, getQueriedCorvalineAttachments, toSaveAttachment } from './fileLibrary';

const node = (id: string, parentNodeId?: string, isFolder = id === id.toUpperCase()): FileSystemNode => ({
  id,
  name: id,
  parentNodeId,
  type: isFolder ? 'DIRECTORY' : 'FILE',
});
const library = [
  node('rechnung.pdf'),
  node('agb.pdf', 'VERTRAG'),
  node('VERTRAG'),
  node('ALT', 'VERTRAG'),
  node('mietvertrag.pdf', 'ALT'),
  node('Bild.png'),
  node('bild.png'),
  node('verwaist.pdf', 'FEHLT'),
];

test.each<[string, string[], string[]]>([
  ['', [], ['VERTRAG 1', 'Bild.png 1', 'bild.png 1', 'rechnung.pdf 1']],
  // A folder inside a closed one stays hidden, open or not.
  ['', ['ALT'], ['VERTRAG 1', 'Bild.png 1', 'bild.png 1', 'rechnung.pdf 1']],
  [
    '',
    ['VERTRAG', 'ALT'],
    ['VERTRAG 1', 'agb.pdf 2', 'ALT 2', 'mietvertrag.pdf 3', 'Bild.png 1', 'bild.png 1', 'rechnung.pdf 1'],
  ],
  ['rechnung', [], ['rechnung.pdf 1']],
  ['mietver', [], ['ALT 2', 'mietvertrag.pdf 3']],
  ['verwaist', [], []],
])('"%s" with the open folders %j shows %j', (query, open, expected) => {
  const rows = getQueriedCorvalineAttachments(library, query, new Set(open));
  expect(rows.map(({ name, level }) => `${name} ${level}`)).toEqual(expected);
});

test('a visit to the library neither doubles its files nor keeps what was unticked, and leaves the others', () => {
  const file = (id: string) => ({ id }) as LocalAttachment;
  const chosen = toSaveAttachment([{ ...node('agb.pdf'), fileId: '7' }, node('neu.pdf')]);
  const list = addLibraryFiles(['photo', 'agb.pdf', 'alt.pdf'].map(file), chosen, ['alt.pdf', 'unknown']);
  expect(list.map(({ id, fileId }) => [id, fileId])).toEqual([
    ['photo', undefined],
    ['agb.pdf', '7'],
    ['neu.pdf', undefined],
  ]);
});
