import { fuzzySearch } from '@/core/helpers/fuzzySearch';
import type { ConversationLabelNode } from '@/model/conversation';
import { LabelTypes } from '@/model/labels';

/** A label or folder as a picker shows it. */
export type LabelTreeRow = ConversationLabelNode & {
  /** How far it is indented. */
  level: number;
  children: LabelTreeRow[];
};

type OpenFolders = { has: (id: string) => boolean };

const isFolder = ({ type }: ConversationLabelNode) => type === LabelTypes.folder;

/** Folders inside folders share the second level, however deep they lie. */
export const getFolderLevelsMap = (nodes: readonly ConversationLabelNode[]) =>
  new Map(nodes.filter(isFolder).map(({ id, parentId }) => [id, parentId ? 2 : 1]));

/** Folders before labels, each open one followed by what it holds. With a search text all folders are open. */
export function getLabelsForAssignScreen(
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
  // What names a folder that is not there stands at the top: it would be out of reach.
  for (const row of rows.values()) (rows.get(row.parentId ?? '')?.children ?? top).push(row);

  const flatten = (row: LabelTreeRow): LabelTreeRow[] =>
    search || openFolders.has(row.id) ? [row, ...row.children.flatMap(flatten)] : [row];
  return [...top.filter(isFolder), ...top.filter((row) => !isFolder(row))].flatMap(flatten);
}

/** The rows of a picker. What a search finds comes best match first, below the folder that holds it. */
export function getQueriedLabelsForAssignScreen(
  nodes: readonly ConversationLabelNode[],
  search: string,
  openFolders: OpenFolders,
): LabelTreeRow[] {
  const rows = getLabelsForAssignScreen(nodes, search, openFolders);
  if (!search) return rows;
  const byId = new Map(rows.map((row) => [row.id, row]));
  const listed = new Set<LabelTreeRow>();
  for (const row of fuzzySearch(rows, search, ['name']))
    if (!listed.has(row)) listed.add(byId.get(row.parentId ?? '') ?? row).add(row);
  return [...listed];
}
