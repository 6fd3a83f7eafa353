import type { ChatListHandle } from './chatListHandle';

/** The lists of open conversations, by conversation id. After a new entry was sent, they are scrolled to it. */
export class OpenChatLists {
  refs: ReadonlyMap<string, ChatListHandle> = new Map();

  add(entries: ReadonlyMap<string, ChatListHandle>) {
    this.refs = new Map([...this.refs, ...entries]);
  }

  /** Removes only this list, because a newer screen of the same conversation may have registered its own. */
  remove(conversationId: string, list: ChatListHandle) {
    if (this.refs.get(conversationId) !== list) return;
    const next = new Map(this.refs);
    next.delete(conversationId);
    this.refs = next;
  }

  get(conversationId: string): ChatListHandle | undefined {
    return this.refs.get(conversationId);
  }
}
