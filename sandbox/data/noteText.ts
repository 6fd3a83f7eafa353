import { toMarkup } from '../../src/model/mentions';
import { getDocumentFromString, type ProsemirrorNode } from '../../src/model/richText';
import type { WorkspaceData } from './world';

export const getMentions = (document: ProsemirrorNode): string[] => [
  ...(document.type === 'mention' ? [String(document.attrs?.id)] : []),
  ...(document.content ?? []).flatMap(getMentions),
];

/**
 * Converts a text to a document, in which "@" with a colleague's full name becomes a mention. For notes that the sandbox
 * writes itself: clients send documents.
 */
export function toNoteDocument(workspace: WorkspaceData, text: string): ProsemirrorNode {
  let markup = text;
  for (const { id, firstName, lastName } of workspace.members.values()) {
    const name = `${firstName} ${lastName}`;
    markup = markup.replaceAll(`@${name}`, toMarkup({ id, name }));
  }
  return getDocumentFromString(markup);
}
