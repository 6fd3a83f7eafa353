import { searchTree } from '@/core/helpers/fuzzySearch';
import type { ConversationLabelNode } from '@/model/conversation';
import { LabelTypes } from '@/model/labels';

/** A label or folder as a picker shows it. */
export type LabelTreeRow = ConversationLabelNode & {
  /** How many steps the row is indented. */
  level: number;
  children: LabelTreeRow[];
};

type OpenFolders = { has: (id: string) => boolean };

const isFolder = ({ type }: ConversationLabelNode) => type === LabelTypes.folder;

/** Folders inside folders are all on level 2, however deep they are. */
const getFolderLevelsMap = (nodes: readonly ConversationLabelNode[]) =>
  new Map(nodes.filter(isFolder).map(({ id, parentId }) => [id, nodes.some((node) => node.id === parentId) ? 2 : 1]));

/**
 * At the top level folders come before labels; inside a folder the order of the platform stays. The contents of an open
 * folder follow it. With a search text all folders are open.
 */
function getLabelsForAssignScreen(
  nodes: readonly ConversationLabelNode[],
  search: string,
  openFolders: OpenFolders,
): LabelTreeRow[] {
  const levels = getFolderLevelsMap(nodes);
  const toRow = (node: ConversationLabelNode): LabelTreeRow => ({
    ...node,
    level: levels.get(node.id) ?? (levels.get(node.parentId ?? '') ?? 0) + 1,
    children: [],
  });
  const rows = new Map(nodes.map((node) => [node.id, toRow(node)]));
  const top: LabelTreeRow[] = [];
  // A label or folder whose parent does not exist moves to the top level; otherwise nobody could reach it.
  for (const row of rows.values()) (rows.get(row.parentId ?? '')?.children ?? top).push(row);

  const flatten = (row: LabelTreeRow): LabelTreeRow[] =>
    search || openFolders.has(row.id) ? [row, ...row.children.flatMap(flatten)] : [row];
  return [...top.filter(isFolder), ...top.filter((row) => !isFolder(row))].flatMap(flatten);
}

/** The rows of a picker. A search sorts by best match and shows the folder of each match above it. */
export function getQueriedLabelsForAssignScreen(
  nodes: readonly ConversationLabelNode[],
  search: string,
  openFolders: OpenFolders,
): LabelTreeRow[] {
  const rows = getLabelsForAssignScreen(nodes, search, openFolders);
  return search ? searchTree(rows, search, 'name') : rows;
}
