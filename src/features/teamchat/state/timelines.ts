import { createEntityAdapter, current, type EntityAdapter, type EntityState, isDraft } from '@reduxjs/toolkit';
import { begin, IDLE, type Loading } from '@/core/store/loading';
import { EMPTY_PAGE, type Page, type PagedResponse } from '@/model/page';
import { isLastPage } from '@/model/paging';
import type { TeamchatTimelineItem } from '@/model/teamChat';

/** What is loaded of a chat or a thread. */
export type TeamchatTimeline = Loading & {
  /** Of the last load that went on to older items. */
  page: Page;
  items: EntityState<TeamchatTimelineItem, string>;
  /** The time back to which nothing is missing. Older items came alone, with the list of threads. */
  reached?: number;
  /** By request under way, how old its answer may be. */
  loads: Record<string, number>;
  /** Items that the user is sending or changing. */
  changing: string[];
  /** When items last changed. An answer that may be older does not know it. */
  changedAt: Record<string, number>;
  /** By a message's id, the replies that its sum counts or leaves out since the platform summed them up, at `since`. */
  counted: Record<string, { since: number; added: string[]; removed: string[] }>;
};

export type Timelines = Record<string, TeamchatTimeline | undefined>;
export type ItemAdapter = EntityAdapter<TeamchatTimelineItem, string>;

const getTime = (item?: TeamchatTimelineItem) => Date.parse(item?.createdAt ?? '');

export const createItemAdapter = (order: 'newest first' | 'oldest first'): ItemAdapter =>
  createEntityAdapter<TeamchatTimelineItem>({
    sortComparer: (a, b) => (order === 'newest first' ? getTime(b) - getTime(a) : getTime(a) - getTime(b)),
  });

const createTimeline = (): TeamchatTimeline => ({
  ...IDLE,
  page: EMPTY_PAGE,
  items: { ids: [], entities: {} },
  loads: {},
  changing: [],
  changedAt: {},
  counted: {},
});

export function provideTimeline(timelines: Timelines, id: string): TeamchatTimeline {
  timelines[id] ??= createTimeline();
  return timelines[id];
}

/** The platform has summed up the replies anew. */
function takeOverSum({ counted }: TeamchatTimeline, { id, replies }: TeamchatTimelineItem) {
  if (replies !== undefined) delete counted[id];
}

export function markChanged({ changedAt }: TeamchatTimeline, id: string) {
  changedAt[id] = Date.now();
}

/** All but items of the given kinds. */
export function setAsRead(timeline: TeamchatTimeline, except: readonly TeamchatTimelineItem['type'][] = []) {
  for (const item of Object.values(timeline.items.entities)) {
    if (!item.isUnread || except.includes(item.type)) continue;
    item.isUnread = false;
    markChanged(timeline, item.id);
  }
}

export function beginChange(timeline: TeamchatTimeline, id: string) {
  timeline.changing.push(id);
  markChanged(timeline, id);
}

export function endChange(timeline: TeamchatTimeline, id: string) {
  const index = timeline.changing.indexOf(id);
  if (index >= 0) timeline.changing.splice(index, 1);
  markChanged(timeline, id);
}

export type ChangePhase = typeof beginChange | typeof endChange;

/** Answers the item, if it is held. */
export function stepOfChange(phase: ChangePhase, timelines: Timelines, timelineId: string, id: string) {
  const timeline = timelines[timelineId];
  if (timeline) phase(timeline, id);
  return timeline?.items.entities[id];
}

/** Timelines may be answered from the cache of the HTTP client, which keeps them for so long. */
const CACHED = 3000;

export function beginLoad(timeline: TeamchatTimeline, requestId: string) {
  begin(timeline, requestId);
  timeline.loads[requestId] = Date.now() - CACHED;
  const oldest = Math.min(...Object.values(timeline.loads));
  for (const [id, time] of Object.entries(timeline.changedAt)) if (time < oldest) delete timeline.changedAt[id];
}

/** Items of which an answer from then may not know the latest. */
const getOutdated = ({ changing, changedAt }: TeamchatTimeline, time = Date.now() - CACHED) =>
  new Set([...changing, ...Object.keys(changedAt).filter((id) => (changedAt[id] ?? 0) >= time)]);

// The adapter changes drafts in place but answers a new table for one that was only just made: always assign.

/** Merges items that are being sent, or that the platform has just told of. */
export function addItems(adapter: ItemAdapter, timeline: TeamchatTimeline, items: readonly TeamchatTimelineItem[]) {
  for (const item of items) {
    takeOverSum(timeline, item);
    markChanged(timeline, item.id);
  }
  timeline.items = adapter.upsertMany(timeline.items, items);
}

// Reading hundreds of items through a draft would be felt.
const read = ({ items }: TeamchatTimeline) => (isDraft(items) ? current(items) : items);

/** Takes over what a load has brought. */
export function addLoadedItems(
  adapter: ItemAdapter,
  timeline: TeamchatTimeline,
  items: readonly TeamchatTimelineItem[],
  { outdated = getOutdated(timeline), isWhole = false }: { outdated?: Set<string>; isWhole?: boolean } = {},
) {
  const { entities } = read(timeline);
  // An item that has not changed keeps its record, so that its row is not drawn anew.
  const news = items.filter(
    (item) => !outdated.has(item.id) && JSON.stringify(entities[item.id]) !== JSON.stringify(item),
  );
  for (const item of news) takeOverSum(timeline, item);
  timeline.items = isWhole ? adapter.setMany(timeline.items, news) : adapter.upsertMany(timeline.items, news);
}

export function removeItems(adapter: ItemAdapter, timeline: TeamchatTimeline, ids: readonly string[]) {
  for (const id of ids) markChanged(timeline, id);
  timeline.items = adapter.removeMany(timeline.items, ids);
}

type Answer = PagedResponse<TeamchatTimelineItem>;

/** What a reload of the newest items lacks was deleted while nobody told. */
function removeMissing(
  adapter: ItemAdapter,
  timeline: TeamchatTimeline,
  { items, page }: Answer,
  outdated: Set<string>,
) {
  const { ids, entities } = read(timeline);
  const oldest = page.next === null ? Number.NEGATIVE_INFINITY : Math.min(...items.map(getTime));
  const spared = new Set([...outdated, ...items.map(({ id }) => id)]);
  const isMissing = (id: string) => !spared.has(id) && getTime(entities[id]) > oldest;
  timeline.items = adapter.removeMany(timeline.items, ids.filter(isMissing));
  // After a long absence a gap lies below the answer: the next pages begin there, not at the end of what is held.
  if (page.next !== null && !items.some(({ id }) => entities[id])) timeline.page = EMPTY_PAGE;
}

type Load = { requestId: string; arg: { page?: number; keepPage?: boolean } };

export function applyAnswer(
  adapter: ItemAdapter,
  timeline: TeamchatTimeline,
  { requestId, arg: { page = 0, keepPage = false } }: Load,
  answer: Answer,
) {
  const outdated = getOutdated(timeline, timeline.loads[requestId]);
  delete timeline.loads[requestId];
  const oldest = isLastPage(answer.page) ? 0 : Math.min(...answer.items.map(getTime));
  timeline.reached = Math.min(timeline.reached ?? oldest, oldest);
  if (!keepPage) timeline.page = answer.page;
  else if (page === 0) removeMissing(adapter, timeline, answer, outdated);
  addLoadedItems(adapter, timeline, answer.items, { outdated, isWhole: keepPage });
}
