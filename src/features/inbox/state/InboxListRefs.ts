import type { ConversationStatusValue } from '@/model/conversation';

type InboxListView = {
  scrollToOffset(target: { offset: number; animated?: boolean }): unknown;
};

type Views = { [Status in ConversationStatusValue]?: InboxListView };

class ListRefs {
  private refs: Views = {};

  add(views: Views) {
    this.refs = { ...this.refs, ...views };
  }

  remove(status: ConversationStatusValue) {
    const { [status]: _, ...rest } = this.refs;
    this.refs = rest;
  }

  get(status: ConversationStatusValue): InboxListView | undefined {
    return this.refs[status];
  }
}

/** The mounted list of each status, for code outside the list. */
export const InboxListRefs = new ListRefs();
