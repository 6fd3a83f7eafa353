import { type ActionReducerMapBuilder, createSelector, type Draft } from '@reduxjs/toolkit';
import { EMPTY_PAGE, type Page, type PagedResponse } from '@/model/page';
import { isLastPage } from '@/model/paging';
import { begin, end, IDLE, type Loading } from './loading';
import { createRecords, type Records } from './records';
import type { createAppThunk } from './store';

/** What is loaded of something that goes on at its newest end. */
export type Timeline<Row> = Loading & {
  /** Of the last load that went on to older rows. */
  page: Page;
  /** Newest first. */
  items: Records<Row>;
  /** The times between which a load has brought everything. Older rows have come alone, and stand behind a gap. */
  part?: { from: number; to: number };
  /** The page at which it begins. Set where it was opened at an older row: then newer rows stand behind a gap too. */
  startPage?: number;
  /** Whether the load that began last brings older rows. */
  isPaging?: boolean;
};

export type Timelines<Row> = Record<string, Timeline<Row> | undefined>;

export type PageLoad = {
  /** Of the timeline. */
  id: string;
  /** 0 for the newest. */
  page?: number;
  size?: number;
  /** Reloads what is shown: the cursor stays where it is. */
  keepPage?: boolean;
};

type Thunk<Row, Argument> = ReturnType<typeof createAppThunk<PagedResponse<Row>, Argument>>;

/**
 * Timelines that are loaded from their newest end backwards, and are always shown as one unbroken part: what a page covers
 * but lacks was deleted while nobody told, and after a long absence the part begins anew.
 */
export function createTimelines<Row extends object>({
  selectId = (row) => (row as { id: string }).id,
  getTime,
  merge,
}: {
  selectId?: (row: Row) => string;
  getTime: (row: Row) => number;
  merge?: (known: Row, news: Row) => Row;
}) {
  const records = createRecords<Row>({
    selectId,
    merge,
    sortComparer: (a, b) => getTime(b) - getTime(a),
    comesWhole: true,
  });

  const getInitialState = (): Timeline<Row> => ({ ...IDLE, page: EMPTY_PAGE, items: records.getInitialState() });

  function provide(timelines: Timelines<Row>, id: string): Timeline<Row> {
    timelines[id] ??= getInitialState();
    return timelines[id];
  }

  const getFrom = ({ part }: Timeline<Row>) => part?.from ?? 0;
  const getTo = ({ part, startPage }: Timeline<Row>) => (startPage ? (part?.to ?? 0) : Number.POSITIVE_INFINITY);
  const isWithin = (row: Row | undefined, from: number, to: number): row is Row =>
    row !== undefined && getTime(row) >= from && getTime(row) <= to;

  const getUnbroken = createSelector(
    [({ items }: Timeline<Row>) => items.ids, ({ items }: Timeline<Row>) => items.entities, getFrom, getTo],
    (ids, entities, from, to) => ids.flatMap((id) => (isWithin(entities[id], from, to) ? entities[id] : [])),
  );

  function answerPage(
    timeline: Timeline<Row>,
    requestId: string,
    { items: rows, page }: PagedResponse<Row>,
    { page: asked = 0, keepPage = false }: Pick<PageLoad, 'page' | 'keepPage'> = {},
  ) {
    const { items: table, part, startPage = 0 } = timeline;
    const isNewest = asked === 0;
    const times = rows.map(getTime);
    const from = isLastPage(page) || rows.length === 0 ? 0 : Math.min(...times);
    const to = Math.max(0, ...times);

    const answered = new Set(rows.map(selectId));
    const { ids, entities } = records.read(table);
    const isMissing = (id: string) => {
      const time = getTime(entities[id] as Row);
      const isCovered = time > from && (isNewest || time < to);
      return isCovered && !answered.has(id) && !records.isNews(table, requestId, id);
    };
    for (const id of ids.filter(isMissing)) records.remove(table, id);
    records.answer(table, requestId, rows);

    const isStart = asked === startPage;
    // An older page goes on where the part ends. One that was asked for before the part began elsewhere does not.
    const meets = part !== undefined && to >= part.from;
    const goesOn = asked > startPage && (meets || asked <= Math.max(timeline.page.current, startPage) + 1);
    const joins = part && (isStart ? from <= part.to : goesOn);
    const begins = isStart && !joins && (isNewest || !part);
    if (joins) timeline.part = { from: Math.min(part.from, from), to: Math.max(part.to, to) };
    else if (begins) timeline.part = { from, to };
    if (begins || (joins && !keepPage)) timeline.page = page;
  }

  /** Begins anew at that page. What is told from now on of other parts does not show. */
  function beginAt(timeline: Timeline<Row>, startPage = 0) {
    records.forget(timeline.items, timeline.items.ids);
    Object.assign(timeline, { startPage, page: EMPTY_PAGE, part: undefined });
  }

  return {
    ...records,
    getInitialState,
    provide,
    getTables: (all: Timelines<Row>) => Object.values(all).flatMap((timeline) => (timeline ? timeline.items : [])),
    /** Takes over a page that any load has brought. */
    answerPage,
    beginAt,

    /** What stands there without a gap, newest first. */
    getUnbroken,
    /** A row, if it is one of those. */
    getShown(timeline: Timeline<Row>, id: string) {
      const row = timeline.items.entities[id];
      return isWithin(row, getFrom(timeline), getTo(timeline)) ? row : undefined;
    },

    /** The loads of pages. Call it after the cases of the slice. */
    addPages<State, Argument extends Partial<PageLoad> | undefined>(
      builder: ActionReducerMapBuilder<State>,
      load: Thunk<Row, Argument>,
      getTimeline: (state: Draft<State>, argument: Argument) => Timeline<Row>,
    ) {
      builder
        .addMatcher(load.pending.match, (state, { meta }) => {
          begin(getTimeline(state, meta.arg), meta.requestId);
        })
        .addMatcher(load.fulfilled.match, (state, { payload, meta }) => {
          const timeline = getTimeline(state, meta.arg);
          end(timeline, meta);
          answerPage(timeline, meta.requestId, payload, meta.arg);
        })
        .addMatcher(load.rejected.match, (state, { meta }) => end(getTimeline(state, meta.arg), meta));
      records.addLoad(builder, load, (state, argument) => getTimeline(state, argument).items);
    },
  };
}
