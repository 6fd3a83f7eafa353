import type { ChatListHandle } from './chatListHandle';

/** The timelines that are open, by conversation: whoever adds an entry scrolls to it through these. */
export class OpenChatLists {
  refs: ReadonlyMap<string, ChatListHandle> = new Map();

  add(entries: ReadonlyMap<string, ChatListHandle>) {
    this.refs = new Map([...this.refs, ...entries]);
  }

  /** With a `list`, only if that one is still registered: a newer screen may have taken its place. */
  remove(conversationId: string, list?: ChatListHandle) {
    if (list && this.refs.get(conversationId) !== list) return;
    const next = new Map(this.refs);
    next.delete(conversationId);
    this.refs = next;
  }

  get(conversationId: string): ChatListHandle | undefined {
    return this.refs.get(conversationId);
  }
}
