import type { ProsemirrorNode } from './richText';

type TextLeaf = { text?: string; type?: undefined };
type MentionLeaf = { type: 'mention'; id: string; label: string };
type VariableLeaf = {
  type: 'variable';
  title: string;
  identifier: string;
  /** Whether the user may change the placeholder's value. */
  isMutable: boolean;
  children: TextLeaf[];
};
type WorkflowVariableLeaf = { type: 'workflow-variable'; variable: object; children: TextLeaf[] };
type EditorLeaf = TextLeaf | MentionLeaf | VariableLeaf | WorkflowVariableLeaf;

/** A document as paragraphs with texts, mentions and placeholders, without further nesting. */
type EditorValue = { type: 'paragraph'; children: EditorLeaf[] }[];

type Options = {
  /** Keep placeholders instead of replacing them by their values. */
  retainStencils?: boolean;
  fallbackText?: string;
};

/** Returns a copy in which blank texts are replaced by `fallbackText`. */
function getJSONContentFromProsemirrorNode(node: ProsemirrorNode, fallbackText = ' '): ProsemirrorNode {
  const { type, text, marks, content } = node;
  if (type === 'text') return { type, text: text?.trim() ? text : fallbackText, ...(marks && { marks }) };
  return {
    ...node,
    ...(content && { content: content.map((child) => getJSONContentFromProsemirrorNode(child, fallbackText)) }),
  };
}

function getText(attrs: Record<string, unknown>, name: string, fallback?: string): string {
  const value = attrs[name] ?? fallback;
  if (typeof value !== 'string') throw new Error(`"${name}" must be text`);
  return value;
}

function toLeaf({ type, text = '', attrs }: ProsemirrorNode, retainStencils: boolean): EditorLeaf {
  if (type === 'text') return { text };
  if (type === 'mention') return { type, id: String(attrs?.id ?? ''), label: String(attrs?.label ?? '') };
  if (type !== 'variable' && type !== 'workflow-variable' && type !== 'stencil') throw new Error('Unimplemented');
  if (!attrs) throw new Error(`"${type}" must have attributes`);
  switch (type) {
    case 'workflow-variable': {
      const { variable } = attrs;
      if (typeof variable !== 'object' || !variable) throw new Error('"variable" must be an object');
      return { type, variable, children: [{ text: '' }] };
    }
    case 'variable':
      return {
        type,
        title: getText(attrs, 'title'),
        identifier: getText(attrs, 'identifier'),
        isMutable: false,
        children: [{ text: '' }],
      };
    case 'stencil':
      if (!retainStencils) return { text: getText(attrs, 'value', '') };
      return {
        type: 'variable',
        title: getText(attrs, 'title', ''),
        identifier: getText(attrs, 'identifier'),
        isMutable: true,
        children: [{ text: getText(attrs, 'value') }],
      };
  }
}

/** Throws for types of nodes that it cannot convert. */
function getEditorValueFromJSONContent(
  { type, content }: ProsemirrorNode,
  { retainStencils = false }: Options = {},
): EditorValue {
  if (type !== 'doc') throw new Error('Root must be doc');
  return (content ?? []).map((paragraph) => {
    if (paragraph.type !== 'paragraph') throw new Error('First level nodes must be paragraph');
    return { type: 'paragraph', children: (paragraph.content ?? []).map((node) => toLeaf(node, retainStencils)) };
  });
}

export const getEditorValueFromProsemirrorNode = (node: ProsemirrorNode, options?: Options): EditorValue =>
  getEditorValueFromJSONContent(getJSONContentFromProsemirrorNode(node, options?.fallbackText), options);

/**
 * Converts to plain text, in which each paragraph ends with a line break. Unless
 * `skipNonText` is set, throws if there is anything but text.
 */
export function serializeEditorValueToText(value: EditorValue, skipNonText = false, mentionsAsLabel = false): string {
  const toText = (leaf: EditorLeaf) => {
    if (!leaf.type) return leaf.text ?? '';
    if (leaf.type === 'mention' && mentionsAsLabel) return leaf.label;
    if (skipNonText) return '';
    throw new Error('Cannot serialize non-text element to text');
  };
  return value.map(({ children }) => `${children.map(toText).join('')}\n`).join('');
}

const isWorkflowVariableContainedInProsemirrorNode = ({ type, content }: ProsemirrorNode): boolean =>
  type === 'workflow-variable' ||
  ((type === 'doc' || type === 'paragraph') && !!content?.some(isWorkflowVariableContainedInProsemirrorNode));

/** The names of all placeholders in the order of the document. They may repeat. */
export const getVariableIdentifiersInProsemirrorNode = (node?: ProsemirrorNode | null): string[] =>
  node
    ? getEditorValueFromProsemirrorNode(node)
        .flatMap(({ children }) => children)
        .flatMap((leaf) => (leaf.type === 'variable' ? [leaf.identifier] : []))
    : [];

/** Whether the document contains nothing that has to be kept. One with only mentions counts as empty. */
export function isProsemirrrorNodeEmpty(node?: ProsemirrorNode | null): boolean {
  if (!node) return true;
  const value = getEditorValueFromProsemirrorNode(node);
  if (value.length === 0) return true;
  if (isWorkflowVariableContainedInProsemirrorNode(node)) return false;
  if (getVariableIdentifiersInProsemirrorNode(node).length > 0) return false;
  return serializeEditorValueToText(value, true).trim() === '';
}
