import { searchTree } from '@/core/helpers/fuzzySearch';
import { byName } from '@/model/byName';
import type { FileSystemNode, LocalAttachment } from '@/model/files';

/** A file or a folder with its contents. `level` is the number of steps that it is indented. */
export type LibraryNode = FileSystemNode & { parentId?: string | null; level: number; children: LibraryNode[] };

type Folders = { has: (folderId: string) => boolean };

/** How much a name may differ from the search: 0 allows no difference, 1 any. */
const THRESHOLD = 0.35;
const NO_FOLDERS: Folders = new Set();

export const isFolder = ({ type }: Pick<FileSystemNode, 'type'>) => type === 'DIRECTORY';

/** Folders inside folders are all on level 2, so that a phone has room for the names. */
const getCorvalineAttachmentsFolderLevelsMap = (nodes: FileSystemNode[]) =>
  new Map(nodes.filter(isFolder).map(({ id, parentNodeId }) => [id, parentNodeId ? 2 : 1]));

/**
 * Builds the tree of folders and files. Nodes whose folder is missing are left out. Files outside of folders are sorted by
 * name; all else keeps the order of the platform.
 */
function getCorvalineAttachmentsWithLevels(nodes: FileSystemNode[] = []): LibraryNode[] {
  const folderLevels = getCorvalineAttachmentsFolderLevelsMap(nodes);
  const getLevel = ({ id, parentNodeId }: FileSystemNode) =>
    folderLevels.get(id) ?? (folderLevels.get(parentNodeId ?? '') ?? 0) + 1;
  const copies = new Map<string, LibraryNode>(
    nodes.map((node) => [node.id, { ...node, parentId: node.parentNodeId, level: getLevel(node), children: [] }]),
  );
  const top: LibraryNode[] = [];
  for (const node of copies.values())
    if (node.parentNodeId) copies.get(node.parentNodeId)?.children.push(node);
    else top.push(node);
  const files = top.filter((node) => !isFolder(node));
  return [...top.filter(isFolder), ...files.sort(byName)];
}

const flatten = (tree: LibraryNode[], isOpen: (folder: LibraryNode) => boolean): LibraryNode[] =>
  tree.flatMap((node) => [node, ...(isOpen(node) ? flatten(node.children, isOpen) : [])]);

/** All files and folders in the order of the list, including those in closed folders. */
export const getAllRows = (nodes?: FileSystemNode[]) => flatten(getCorvalineAttachmentsWithLevels(nodes), () => true);

/** The rows of the list. A search sorts by best match and shows each file below its folder. */
export function getQueriedCorvalineAttachments(nodes: FileSystemNode[] = [], query = '', openFolders = NO_FOLDERS) {
  if (query) return searchTree(getAllRows(nodes), query, 'name', THRESHOLD);
  return flatten(getCorvalineAttachmentsWithLevels(nodes), ({ id }) => openFolders.has(id));
}

/** Converts files of the library to attachments. They have a `fileId`, so they are not uploaded again. */
export const toSaveAttachment = (nodes: FileSystemNode[] = []): LocalAttachment[] =>
  nodes.map(({ id, name, contentType, fileUrl, fileId }) => ({
    id,
    name,
    contentType: contentType ?? undefined,
    type: contentType ?? '',
    uri: fileUrl ?? '',
    fileId: fileId ?? undefined,
  }));

/**
 * Adds the files chosen in the library to the attachments. Removes those that were unticked there, and adds none twice.
 */
export function addLibraryFiles(list: LocalAttachment[], files: LocalAttachment[], unticked: string[] = []) {
  const settled = new Set([...unticked, ...files.map(({ id }) => id)]);
  return [...list.filter(({ id }) => !settled.has(id)), ...files];
}
