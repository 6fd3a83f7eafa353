import type { ConversationLabelNode } from '@/model/conversation';
import { getQueriedLabelsForAssignScreen } from './labelTree';

const node = (id: string, type: 'LABEL' | 'FOLDER', parentId?: string): ConversationLabelNode => ({
  id,
  name: id,
  color: '#000000',
  type,
  parentId,
});
const nodes = [
  node('urgent', 'LABEL'),
  node('Sales', 'FOLDER'),
  node('offer', 'LABEL', 'Sales'),
  node('Regions', 'FOLDER', 'Sales'),
  node('Bavaria', 'LABEL', 'Regions'),
  node('lost', 'LABEL', 'no such folder'),
  node('Service', 'FOLDER'),
];

it.each<[string, string[], string, string[]]>([
  ['all folders closed', [], '', ['1 Sales', '1 Service', '1 urgent', '1 lost']],
  ['a folder in a closed folder', ['Regions'], '', ['1 Sales', '1 Service', '1 urgent', '1 lost']],
  [
    'open folders',
    ['Sales', 'Regions'],
    '',
    ['1 Sales', '2 offer', '2 Regions', '3 Bavaria', '1 Service', '1 urgent', '1 lost'],
  ],
  ['a search, which needs no open folder', [], 'bavaria', ['2 Regions', '3 Bavaria']],
  ['a search that finds a folder', ['Service'], 'regions', ['1 Sales', '2 Regions']],
  ['a search that finds nothing', [], 'xyzzy', []],
])('lists labels: %s', (_, open, search, expected) => {
  const rows = getQueriedLabelsForAssignScreen(nodes, search, new Set(open));
  expect(rows.map(({ level, id }) => `${level} ${id}`)).toEqual(expected);
});
