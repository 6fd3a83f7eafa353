import type { ChatListHandle } from './chatListHandle';

/** The lists of open conversations, or of open chats and threads, by id. A new entry that was sent scrolls its list. */
export class OpenChatLists {
  /** A conversation can be open twice, one screen above the other. The list of the upper one comes last. */
  readonly refs = new Map<string, readonly ChatListHandle[]>();

  add(entries: ReadonlyMap<string, ChatListHandle>) {
    for (const [id, list] of entries) this.refs.set(id, [...(this.refs.get(id) ?? []), list]);
  }

  remove(conversationId: string, list: ChatListHandle) {
    const others = this.refs.get(conversationId)?.filter((one) => one !== list) ?? [];
    if (others.length > 0) this.refs.set(conversationId, others);
    else this.refs.delete(conversationId);
  }

  get(conversationId: string): ChatListHandle | undefined {
    return this.refs.get(conversationId)?.at(-1);
  }
}
