/*
 * Runs the library functions on a small tree of nodes. The table compares rows as indented names,
 * so a wrong order or level fails, and the last test merges chosen files into a list.
 */
import type { FileSystemNode, LocalAttachment } from '@/model/files';
import { addLibraryFiles, getQueriedCorvalineAttachments, toSaveAttachment } from './fileLibrary';

/** Names in capitals are those of folders. */
const node = (id: string, parentNodeId?: string): FileSystemNode => ({
  id,
  name: id,
  parentNodeId,
  type: id === id.toUpperCase() ? 'DIRECTORY' : 'FILE',
});
/**
 * `verwaist.pdf` names a folder that is not in the list, so the tree drops it and even a search
 * for it finds nothing.
 */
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
  ['', [], ['VERTRAG', 'Bild.png', 'bild.png', 'rechnung.pdf']],
  // An open folder inside a closed one is not shown.
  ['', ['ALT'], ['VERTRAG', 'Bild.png', 'bild.png', 'rechnung.pdf']],
  [
    '',
    ['VERTRAG', 'ALT'],
    ['VERTRAG', '  agb.pdf', '  ALT', '    mietvertrag.pdf', 'Bild.png', 'bild.png', 'rechnung.pdf'],
  ],
  ['rechnung', [], ['rechnung.pdf']],
  ['mietver', [], ['  ALT', '    mietvertrag.pdf']],
  ['verwaist', [], []],
])('"%s" with the open folders %j shows %j', (query, open, expected) => {
  const rows = getQueriedCorvalineAttachments(library, query, new Set(open));
  // `ALT` is on level 2 and its file on level 3, hence four spaces.
  expect(rows.map(({ name, level }) => '  '.repeat(level - 1) + name)).toEqual(expected);
});

test('the library adds no file twice, removes unticked ones and keeps files from elsewhere', () => {
  const file = (id: string) => ({ id }) as LocalAttachment;
  const chosen = toSaveAttachment([{ ...node('agb.pdf'), fileId: '7' }, node('neu.pdf')]);
  // `agb.pdf` is in both lists: the old entry goes and the chosen one, with its `fileId`, follows
  // `photo`. `unknown` matches nothing.
  const list = addLibraryFiles(['photo', 'agb.pdf', 'alt.pdf'].map(file), chosen, ['alt.pdf', 'unknown']);
  expect(list.map(({ id, fileId }) => [id, fileId])).toEqual([
    ['photo', undefined],
    ['agb.pdf', '7'],
    ['neu.pdf', undefined],
  ]);
});
