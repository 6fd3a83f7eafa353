import { fuzzySearch } from '@/core/helpers/fuzzySearch';
import { TemplateTypes } from '@/model/template';
import type { TemplateNode } from '../state/actions';

/** The folder that the picker adds for the WhatsApp templates. */
export const WA_TEMPLATE_GROUP_ID = 'WHATS_APP_TEMPLATES_FOLDER';

/** "whats_app_closed": the customer can only be sent WhatsApp templates now. */
export type SelectTemplateVariant = 'default' | 'whats_app' | 'whats_app_closed';

/** A row of the picker. `level` counts from 1 and tells how far it is indented. */
export type TemplateRow = TemplateNode & { level: number };

const { GROUP, WHATSAPP, CUSTOM } = TemplateTypes;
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

/** What a conversation may use. `title`: of the folder that holds the WhatsApp templates among others. */
export function groupTemplates(nodes: TemplateNode[], variant: string, title: string): TemplateNode[] {
  // Without any, the added folder would hide that nothing is there.
  if (nodes.length === 0) return nodes;
  if (variant === 'default') return nodes.filter(({ type }) => type !== WHATSAPP);
  if (variant === 'whats_app_closed') return nodes.filter(({ type }) => type !== CUSTOM);
  return variant === 'whats_app' ? groupWhatsApp(nodes, title) : nodes;
}

/** The rows from top to bottom: folders first, and under each open one what it holds. */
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

/** The rows whose title matches, best first, each after the folder that holds it. */
export function searchTemplateRows(rows: TemplateRow[], query: string): TemplateRow[] {
  const byId = new Map(rows.map((row) => [row.id, row]));
  const found = new Set<TemplateRow>();
  for (const row of fuzzySearch(rows, query, ['title'], THRESHOLD)) {
    const folder = row.parentId ? byId.get(row.parentId) : undefined;
    if (folder) found.add(folder);
    found.add(row);
  }
  return [...found];
}
