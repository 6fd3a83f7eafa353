import type { ConversationStatusValue } from '@/model/conversation';

type InboxListView = {
  scrollToOffset(target: { offset: number; animated?: boolean }): unknown;
  /** Makes the next layout change move the rows to their new places. Not every list needs or has it. */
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

/** The mounted list of each status, so that code outside the list can scroll or animate it. */
export const InboxListRefs = new ListRefs();
