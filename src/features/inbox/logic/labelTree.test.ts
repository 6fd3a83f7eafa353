/*
 * Checks the rows that a label picker shows for one small tree of folders and labels. Each case
 * sets the open folders and a search text, then compares the rows, written as indented ids, with
 * the expected list.
 */
import type { ConversationLabelNode } from '@/model/conversation';
import { getQueriedLabelsForAssignScreen } from './labelTree';

const node = (id: string, type: 'LABEL' | 'FOLDER', parentId?: string): ConversationLabelNode => ({
  id,
  name: id,
  color: '#000000',
  type,
  parentId,
});
/**
 * "lost" and "Archive" name a parent that is not in the list, so they are expected at the top
 * level.
 */
const nodes = [
  node('urgent', 'LABEL'),
  node('Sales', 'FOLDER'),
  node('offer', 'LABEL', 'Sales'),
  node('Regions', 'FOLDER', 'Sales'),
  node('Bavaria', 'LABEL', 'Regions'),
  node('lost', 'LABEL', 'no such folder'),
  node('Service', 'FOLDER'),
  node('Archive', 'FOLDER', 'no such folder'),
];

test.each<[string, string[], string, string[]]>([
  ['all folders closed', [], '', ['Sales', 'Service', 'Archive', 'urgent', 'lost']],
  ['a folder in a closed folder', ['Regions'], '', ['Sales', 'Service', 'Archive', 'urgent', 'lost']],
  [
    'open folders',
    ['Sales', 'Regions'],
    '',
    ['Sales', '  offer', '  Regions', '    Bavaria', 'Service', 'Archive', 'urgent', 'lost'],
  ],
  ['a search, which needs no open folder', [], 'bavaria', ['  Regions', '    Bavaria']],
  ['a search that finds a folder', ['Service'], 'regions', ['Sales', '  Regions']],
  ['a search that finds nothing', [], 'xyzzy', []],
])('lists labels: %s', (_, open, search, expected) => {
  const rows = getQueriedLabelsForAssignScreen(nodes, search, new Set(open));
  // Two spaces stand for each level after the first: "Bavaria" lies in a folder of level 2, so it
  // is on level 3 and gets four.
  expect(rows.map(({ level, id }) => '  '.repeat(level - 1) + id)).toEqual(expected);
});
