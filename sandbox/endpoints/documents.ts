/*
 * Reads rich text documents from request bodies and tells whether a document has any content worth
 * keeping.
 */
import type { ProsemirrorNode } from '../../src/model/richText';
import { Refusal } from '../server/Refusal';
import type { Fields } from '../server/reader';

const isDocument = (value: unknown): value is ProsemirrorNode => {
  const document = value as ProsemirrorNode | null;
  // `typeof null` is "object" too, so the optional chaining is what rejects null. Only the
  // outermost node is checked, not its children.
  return typeof document === 'object' && document?.type === 'doc' && Array.isArray(document.content);
};

export function readDocument(fields: Fields, name: string): ProsemirrorNode {
  const value = fields.raw(name);
  if (!isDocument(value)) throw new Refusal(400, `body "${name}": expected a document`);
  return value;
}

/** Whether the document contains only spaces. Mentions and fields count as content. */
export function isDocumentEmpty({ type, text, content }: ProsemirrorNode): boolean {
  if (type === 'text') return !text?.trim();
  // `every` is true for an empty list, so a paragraph without children is empty, and a document is
  // empty if all its nodes are.
  return type !== 'mention' && type !== 'variable' && type !== 'stencil' && (content ?? []).every(isDocumentEmpty);
}
