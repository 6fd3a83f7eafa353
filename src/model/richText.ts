import { toMarkup, toMentionParts } from './mentions';

/** Formatted text as the platform stores it: notes, template bodies, note drafts. */
export type ProsemirrorNode = {
  type: string;
  attrs?: Record<string, unknown>;
  /** Formatting such as bold. Not used, but preserved. */
  marks?: unknown[] | null;
  text?: string;
  content?: ProsemirrorNode[] | null;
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

/** Converts a typed text, in which mentions have the form "@[label](id)", to a document. */
export function getDocumentFromString(text: string): ProsemirrorNode {
  const content = text.split('\n').map((line) => ({
    type: 'paragraph',
    content: toMentionParts(line).map(({ markup, person }) =>
      person ? { type: 'mention', attrs: { id: person.id, label: person.name } } : { type: 'text', text: markup },
    ),
  }));
  return { type: 'doc', content };
}

/** For contents that the platform may also send as plain text. */
export const toDocument = (content: string | ProsemirrorNode): ProsemirrorNode =>
  typeof content === 'string' ? getDocumentFromString(content) : content;

/** The contents of each paragraph. The platform can send null for those of an empty one. */
export const getParagraphs = (document?: ProsemirrorNode | null) =>
  (document?.content ?? []).map(({ content }) => content ?? []);

const write = (document: ProsemirrorNode | null | undefined, toText: (node: ProsemirrorNode) => string) =>
  getParagraphs(document)
    .map((nodes) => nodes.map(toText).join(''))
    .join('\n')
    .trim();

export const getAttribute = ({ attrs }: ProsemirrorNode, name: string) => String(attrs?.[name] ?? '');

/** For editors and messages. Mentions become "@[label](id)", and placeholders are replaced by their values. */
export const getStringFromDocument = (document?: ProsemirrorNode | null) =>
  write(document, (node) => {
    if (node.type === 'mention') return toMarkup({ id: getAttribute(node, 'id'), name: getAttribute(node, 'label') });
    return (node.type === 'stencil' && getAttribute(node, 'value')) || (node.text ?? '');
  });

/** For previews. Mentions become "@label". */
export const getLightStringFromDocument = (document?: ProsemirrorNode | null) =>
  write(document, (node) => (node.type === 'mention' ? `@${getAttribute(node, 'label')}` : (node.text ?? '')));

/** Converts a typed text to the form in which the platform returns it, with mentions as "@label". */
export const toLightText = (text: string) => getLightStringFromDocument(getDocumentFromString(text));
