import type { TabRoute } from '@/core/navigation/types';

/** A list that can scroll to an offset. */
type ScrollableList = { scrollToOffset: (target: { offset: number; animated?: boolean }) => unknown };

type Entry = ScrollableList | ScrollableList[];

/** Above the first row, so that a header that scrolls with the list is visible again. */
const TOP = -100;

/** The lists of the tabs, which their screens register. A press on the tab scrolls them to the top. */
export const MainTabListRefs = {
  refs: {} as Partial<Record<TabRoute, Entry>>,

  add(entries: Partial<Record<TabRoute, ScrollableList>>) {
    Object.assign(this.refs, entries);
  },

  /** For tabs with several lists. Returns a function that removes these again. */
  push(route: TabRoute, lists: ScrollableList[]) {
    this.refs[route] = [this.refs[route] ?? [], lists].flat();
    return () => {
      this.refs[route] = [this.refs[route] ?? []].flat().filter((list) => !lists.includes(list));
    };
  },

  scrollToTop(route: TabRoute) {
    for (const list of [this.refs[route]].flat()) list?.scrollToOffset({ offset: TOP, animated: true });
  },
};
