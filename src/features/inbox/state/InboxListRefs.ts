import type { ConversationStatusValue } from '@/model/conversation';

export type InboxListView = {
  scrollToOffset(target: { offset: number; animated?: boolean }): unknown;
  /** For lists that have to be told: rows move to their new places in the next layout instead of being drawn there. */
  prepareForLayoutAnimation?(): void;
};

type Views = { [Status in ConversationStatusValue]?: InboxListView };

class ListRefs {
  refs: Views = {};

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

/** The mounted list of each status, for whoever scrolls or animates it from elsewhere. */
export const InboxListRefs = new ListRefs();
