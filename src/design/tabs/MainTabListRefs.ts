import type { TabRoute } from '@/core/navigation/types';

/** Anything that can scroll to an offset: a list's own handle, or one that counts from its newest end. */
export type ScrollableList = { scrollToOffset: (target: { offset: number; animated?: boolean }) => unknown };

type Entry = ScrollableList | (ScrollableList | null | undefined)[];

/** Above the first row, so that a header which slides in with the list is out again. */
const TOP = -100;

/** The lists of the tabs, put in by their screens: a press on a tab scrolls them to the top. */
export const MainTabListRefs = {
  refs: {} as Partial<Record<TabRoute, Entry>>,

  add(entries: Partial<Record<TabRoute, ScrollableList>>) {
    Object.assign(this.refs, entries);
  },

  /** For tabs with several lists. Lists announce themselves again and again; each is kept once. */
  push(route: TabRoute, lists: (ScrollableList | null | undefined)[]) {
    this.refs[route] = [...new Set([this.refs[route] ?? [], lists].flat())];
  },

  remove(route: TabRoute) {
    delete this.refs[route];
  },

  get(route: TabRoute) {
    return this.refs[route];
  },

  scrollToTop(route: TabRoute) {
    for (const list of [this.refs[route]].flat()) list?.scrollToOffset({ offset: TOP, animated: true });
  },
};
