import { fuzzySearch } from '@/core/helpers/fuzzySearch';
import type { FileSystemNode, LocalAttachment } from '@/model/files';

/** A folder or file with what lies in it. `level` tells how far it is indented. */
export type LibraryNode = FileSystemNode & { level: number; children: LibraryNode[] };

type Folders = { has: (folderId: string) => boolean };

const THRESHOLD = 0.35;
const NO_FOLDERS: Folders = new Set();

export const isFolder = ({ type }: Pick<FileSystemNode, 'type'>) => type === 'DIRECTORY';

/** Folders below the first step all stand on the second: names keep their room on a phone. */
export const getCorvalineAttachmentsFolderLevelsMap = (nodes: FileSystemNode[]) =>
  new Map(nodes.filter(isFolder).map(({ id, parentNodeId }) => [id, parentNodeId ? 2 : 1]));

/** The tree. What lies in a folder that the list lacks is left out. */
export function getCorvalineAttachmentsWithLevels(nodes: FileSystemNode[] = []): LibraryNode[] {
  const folderLevels = getCorvalineAttachmentsFolderLevelsMap(nodes);
  const getLevel = ({ id, parentNodeId }: FileSystemNode) =>
    folderLevels.get(id) ?? (folderLevels.get(parentNodeId ?? '') ?? 0) + 1;
  const copies = new Map(
    nodes.map((node) => [node.id, { ...node, level: getLevel(node), children: [] } as LibraryNode]),
  );
  const top: LibraryNode[] = [];
  for (const node of copies.values())
    if (node.parentNodeId) copies.get(node.parentNodeId)?.children.push(node);
    else top.push(node);
  const files = top.filter((node) => !isFolder(node));
  return [...top.filter(isFolder), ...files.sort((a, b) => Number(a.name > b.name) - Number(a.name < b.name))];
}

const flatten = (tree: LibraryNode[], isOpen: (folder: LibraryNode) => boolean): LibraryNode[] =>
  tree.flatMap((node) => [node, ...(isOpen(node) ? flatten(node.children, isOpen) : [])]);

/** All files and folders from top to bottom, whatever is open. */
export const getAllRows = (nodes?: FileSystemNode[]) => flatten(getCorvalineAttachmentsWithLevels(nodes), () => true);

/** The rows to show: what the open folders hold or, under a search, the best match first, each after its folder. */
export function getQueriedCorvalineAttachments(nodes: FileSystemNode[] = [], query = '', openFolders = NO_FOLDERS) {
  if (!query) return flatten(getCorvalineAttachmentsWithLevels(nodes), ({ id }) => openFolders.has(id));
  const rows = getAllRows(nodes);
  const byId = new Map(rows.map((row) => [row.id, row]));
  const found = fuzzySearch(rows, query, ['name'], THRESHOLD);
  const withFolders = new Set(found.flatMap((row) => [byId.get(row.parentNodeId ?? '') ?? row, row]));
  return [...withFolders];
}

/** Stored files are sent by their id, without an upload. */
export const toSaveAttachment = (nodes: FileSystemNode[] = []): LocalAttachment[] =>
  nodes.map(({ id, name, contentType, fileUrl, fileId }) => ({
    id,
    name,
    contentType: contentType ?? undefined,
    type: contentType ?? '',
    uri: fileUrl ?? '',
    fileId: fileId ?? undefined,
  }));

/** The list after a visit to the library, which had its own files ticked: none stays that was unticked, none comes twice. */
export function addLibraryFiles(list: LocalAttachment[], files: LocalAttachment[], unticked: string[] = []) {
  const settled = new Set([...unticked, ...files.map(({ id }) => id)]);
  return [...list.filter(({ id }) => !settled.has(id)), ...files];
}
