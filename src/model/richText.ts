/** Formatted text as the platform stores it: notes, template bodies, note drafts. */
export type ProsemirrorNode = {
  type: string;
  attrs?: Record<string, unknown>;
  /** Inline formatting, carried along unread. */
  marks?: unknown[];
  text?: string;
  content?: ProsemirrorNode[];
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
