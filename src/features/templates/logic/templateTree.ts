import { searchTree } from '@/core/helpers/fuzzySearch';
import { TemplateTypes } from '@/model/template';
import type { TemplateNode } from '../state/actions';

/** The id of the folder that the app itself adds for the WhatsApp templates. */
export const WA_TEMPLATE_GROUP_ID = 'WHATS_APP_TEMPLATES_FOLDER';

/** "whats_app_closed": WhatsApp accepts only its own templates now, since the customer has not written for some time. */
export type SelectTemplateVariant = 'default' | 'whats_app' | 'whats_app_closed';

/** A row of the list. `level` is 1 for the top level; each further level is indented more. */
export type TemplateRow = TemplateNode & { level: number };

const { GROUP, WHATSAPP, CUSTOM } = TemplateTypes;
/** How much a title may differ from the searched text. 0 finds only exact matches, 1 everything. */
const THRESHOLD = 0.35;

function groupWhatsApp(nodes: TemplateNode[], title: string): TemplateNode[] {
  const isWhatsApp = ({ type, isWhatsAppFolder }: TemplateNode) => type === WHATSAPP || !!isWhatsAppFolder;
  const folder: TemplateNode = {
    id: WA_TEMPLATE_GROUP_ID,
    title,
    type: GROUP,
    parentId: null,
    workspaceId: '',
    body: { type: 'doc' },
  };
  const inside = nodes.filter(isWhatsApp).map((node) => ({ ...node, parentId: node.parentId || WA_TEMPLATE_GROUP_ID }));
  return [folder, ...inside, ...nodes.filter((node) => !isWhatsApp(node))];
}

/** The templates that a conversation can use. `title` is the name of the folder added for the WhatsApp templates. */
export function groupTemplates(nodes: TemplateNode[], variant: SelectTemplateVariant, title: string): TemplateNode[] {
  // Without templates add no folder: the list must look empty.
  if (nodes.length === 0) return nodes;
  if (variant === 'default') return nodes.filter(({ type }) => type !== WHATSAPP);
  if (variant === 'whats_app_closed') return nodes.filter(({ type }) => type !== CUSTOM);
  return groupWhatsApp(nodes, title);
}

/**
 * The rows of the list, with the contents of an open folder below it. At the top level folders come first. Templates in a
 * folder that the platform does not list are left out.
 */
export function toTemplateRows(nodes: TemplateNode[], isOpen: (folderId: string) => boolean): TemplateRow[] {
  const children = new Map<string, TemplateNode[]>();
  for (const node of nodes) {
    const siblings = children.get(node.parentId || '');
    if (siblings) siblings.push(node);
    else children.set(node.parentId || '', [node]);
  }
  const flatten = (list: TemplateNode[] = [], level = 1): TemplateRow[] =>
    list.flatMap((node) => [{ ...node, level }, ...(isOpen(node.id) ? flatten(children.get(node.id), level + 1) : [])]);
  const top = children.get('') ?? [];
  return flatten([...top.filter(({ type }) => type === GROUP), ...top.filter(({ type }) => type !== GROUP)]);
}

/** The rows whose titles match, best match first, with the folder of each above it. */
export const searchTemplateRows = (rows: TemplateRow[], query: string) => searchTree(rows, query, 'title', THRESHOLD);
