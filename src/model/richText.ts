/** Formatted text as the platform stores it: notes, template bodies, note drafts. */
export type ProsemirrorNode = {
  type: string;
  attrs?: Record<string, unknown>;
  /** Inline formatting, carried along unread. */
  marks?: unknown[];
  text?: string;
  content?: ProsemirrorNode[];
};

export const ProsemirrorNodeTypes = {
  Doc: 'doc',
  Paragraph: 'paragraph',
  Text: 'text',
  Mention: 'mention',
  Variable: 'variable',
  Stencil: 'stencil',
} as const;

export const EMPTY_PROSEMIRROR_NODE: ProsemirrorNode = {
  type: 'doc',
  content: [{ type: 'paragraph', content: [{ type: 'text', text: '' }] }],
};

// "@[Jane Doe](42)"; any single character may stand in front of the bracket, and it is not kept.
const MENTION = /(.\[[^[]+\]\([^(^)]+\))/s;
const MENTION_PARTS = /^.\[([^[]+)\]\(([^(^)]+)\)$/s;

/** The document of a typed text, whose mentions are written as "@[label](id)". */
export function getDocumentFromString(text: string): ProsemirrorNode {
  const toNode = (piece: string): ProsemirrorNode => {
    const [, label, id] = MENTION_PARTS.exec(piece) ?? [];
    return id ? { type: 'mention', attrs: { id, label } } : { type: 'text', text: piece };
  };
  const content = text
    .split('\n')
    .map((line) => ({ type: 'paragraph', content: line.split(MENTION).filter(Boolean).map(toNode) }));
  return { type: 'doc', content };
}

const write = (document: ProsemirrorNode | null | undefined, toText: (node: ProsemirrorNode) => string) =>
  (document?.content ?? [])
    .map(({ content = [] }) => content.map(toText).join(''))
    .join('\n')
    .trim();

const getAttribute = ({ attrs }: ProsemirrorNode, name: string) => String(attrs?.[name] ?? '');

/** For editors and messages: mentions keep their id, as "@[label](id)", and filled placeholders show their value. */
export const getStringFromDocument = (document?: ProsemirrorNode | null) =>
  write(document, (node) => {
    if (node.type === 'mention') return `@[${getAttribute(node, 'label')}](${getAttribute(node, 'id')})`;
    return (node.type === 'stencil' && getAttribute(node, 'value')) || (node.text ?? '');
  });

/** For previews: mentions as "@label". */
export const getLightStringFromDocument = (document?: ProsemirrorNode | null) =>
  write(document, (node) => (node.type === 'mention' ? `@${getAttribute(node, 'label')}` : (node.text ?? '')));

/** A typed text as the platform tells it afterwards: its mentions as "@label". */
export const toLightText = (text: string) => getLightStringFromDocument(getDocumentFromString(text));
