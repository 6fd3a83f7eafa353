import type { ProsemirrorNode } from '../../src/model/richText';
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
  const members = new Map([...workspace.members.values()].map((one) => [`@${one.firstName} ${one.lastName}`, one]));
  const names = new RegExp(
    `(${[...members.keys()].map((name) => name.replace(/[.*+?^${}()|[\]\\]/g, '\\$&')).join('|')})`,
  );
  const toNode = (piece: string): ProsemirrorNode => {
    const member = members.get(piece);
    return member
      ? { type: 'mention', attrs: { id: member.id, label: piece.slice(1) } }
      : { type: 'text', text: piece };
  };
  const content = text
    .split('\n')
    .map((line) => ({ type: 'paragraph', content: line.split(names).filter(Boolean).map(toNode) }));
  return { type: 'doc', content };
}
