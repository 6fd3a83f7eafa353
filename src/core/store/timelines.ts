import { type ActionReducerMapBuilder, createSelector, type Draft } from '@reduxjs/toolkit';
import { EMPTY_PAGE, type PagedResponse } from '@/model/page';
import { getPageAt, isLastPage } from '@/model/paging';
import { findAbove, type Paged, type PageLoad, type Reach } from './lists';
import { begin, end, IDLE, type Loading } from './loading';
import type { Thunk } from './recordRequests';
import { createRecords } from './records';
import type { Change, Records } from './recordTable';

/** The loaded part of a timeline, which grows at its newest end. */
export type Timeline<Row> = Loading &
  Paged & {
    /** Newest first. */
    items: Records<Row>;
    /**
     * The time span that was loaded completely. Records outside of it were added one
     * by one, and others may be missing between them.
     */
    part?: { from: number; to: number };
    /**
     * The first page of that span. It is above 0 when the timeline was opened at an
     * older record: then newer records may be missing too.
     */
    startPage?: number;
  };

type Span = NonNullable<Timeline<unknown>['part']>;

export type Timelines<Row> = Record<string, Timeline<Row> | undefined>;

/**
 * How many records to load again from a changed one on. The platform returns at most 100 at once, and a page that
 * contains a given part of the timeline can be up to twice as long as that part.
 */
const RELOADED = 50;

/** How many records to load again on each side of a single one: the timeline may lack some news, which shift it. */
const AROUND = 4;

/** Page 0 is the newest one. */
export type TimelineLoad = PageLoad & { id: string };

/**
 * Creates functions for timelines that are loaded from the newest page backwards. They only show one part without gaps.
 * A record that a loaded page should contain but does not was deleted. If too much is new for the newest page to reach
 * the loaded part, the timeline starts again from that page.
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

  /** The ids of the part without gaps. For reducers, which cannot use `getUnbroken`. */
  function readLoaded(timeline: Timeline<Row>): string[] {
    const { ids, entities } = records.read(timeline.items);
    const [from, to] = [getFrom(timeline), getTo(timeline)];
    return ids.filter((id) => isWithin(entities[id], from, to));
  }

  /** Whether nothing can be missing between the loaded part and a page of older records. */
  function meets(timeline: Timeline<Row>, answered: readonly string[], index: number, { from, to }: Span) {
    const { part } = timeline;
    // The page was asked for before the timeline was opened at another place.
    if (!part) return false;
    const isAround = from < part.to && (to > part.from || index === 0);
    return isAround || findAbove(readLoaded(timeline), answered, index) !== undefined;
  }

  /**
   * Lets the next load begin beside a page that does not meet the loaded part: after the page if that is newer than the
   * part, else before it. For this `above` gets a guess, which stays until a page meets the part.
   */
  function aimBeside(timeline: Timeline<Row>, index: number, count: number, from: number) {
    const { part, above = 0 } = timeline;
    if (!part) return;
    const { length } = readLoaded(timeline);
    timeline.above = from >= part.to ? Math.max(above, index + count + 1 - length) : Math.min(above, index - length);
  }

  function answerPage(
    timeline: Timeline<Row>,
    requestId: string,
    { items: rows, page }: PagedResponse<Row>,
    { page: asked = 0, size = rows.length, keepPage = false }: PageLoad = {},
  ) {
    const { items: table, part, startPage = 0 } = timeline;
    const isNewest = asked === 0;
    // The number alone does not tell: pages of older records can have another size than the first one.
    const isStart = asked === startPage && (keepPage || isNewest);
    const times = rows.map(getTime);
    const from = isLastPage(page) || rows.length === 0 ? 0 : Math.min(...times);
    const to = Math.max(0, ...times);
    const answered = rows.map(selectId);
    const index = asked * size;
    if (!isStart && !meets(timeline, answered, index, { from, to }))
      return aimBeside(timeline, index, answered.length, from);

    const found = new Set(answered);
    const { ids, entities } = records.read(table);
    const isMissing = (id: string) => {
      const time = getTime(entities[id] as Row);
      const isCovered = time > from && (isNewest || time < to);
      return isCovered && !found.has(id);
    };
    for (const id of ids.filter(isMissing)) records.miss(table, requestId, id);
    records.answer(table, requestId, rows);

    if (part && (!isStart || from <= part.to)) {
      timeline.part = { from: Math.min(part.from, from), to: isStart ? Math.max(part.to, to) : part.to };
      if (!keepPage) timeline.page = page;
    } else if (isNewest || !part) {
      // Too much is new for this page to reach the loaded part, or nothing was loaded yet.
      timeline.part = { from, to };
      timeline.page = page;
    } else return;
    timeline.above = findAbove(readLoaded(timeline), answered, index);
  }

  /** The record with this id, if the part without gaps contains it. */
  function getShown(timeline: Timeline<Row>, id: string) {
    const row = timeline.items.entities[id];
    return isWithin(row, getFrom(timeline), getTo(timeline)) ? row : undefined;
  }

  /** The index of a record on the platform. Counts the newer ones, because a deletion can hide the record itself. */
  function getPlace(timeline: Timeline<Row>, row: Row) {
    const newer = getUnbroken(timeline).filter((one) => getTime(one) > getTime(row));
    return Math.max(0, (timeline.above ?? 0) + newer.length);
  }

  /** Empties the timeline and starts it at that page. Live news outside of the loaded span are then not shown. */
  function beginAt(timeline: Timeline<Row>, startPage = 0) {
    records.forget(timeline.items, timeline.items.ids);
    Object.assign(timeline, { startPage, page: EMPTY_PAGE, part: undefined, above: undefined });
  }

  return {
    ...records,
    getInitialState,
    provide,
    getTables: (all: Timelines<Row>) => Object.values(all).flatMap((timeline) => (timeline ? timeline.items : [])),
    /** Adds a loaded page. Call it for pages that other loads than those of `addPages` bring. */
    answerPage,
    beginAt,

    /** The records of the part without gaps, newest first. */
    getUnbroken,

    getShown,

    /** A short page that contains this record, to load it again. `undefined` if the loaded part does not contain it. */
    getPageWith(timeline: Timeline<Row> | undefined, id: string) {
      const row = timeline?.part && getShown(timeline, id);
      return row && { ...getPageAt(Math.max(0, getPlace(timeline, row) - AROUND), 2 * AROUND + 1), keepPage: true };
    },

    /**
     * For `askAgain`: the pages that contain the records of these changes. The newest page alone would not show what has
     * become of an old record.
     */
    getPagesOf: (all: Timelines<Row>, changes: readonly Change[]): TimelineLoad[] =>
      Object.entries(all).flatMap(([id, timeline]) => {
        if (!timeline) return [];
        const { items } = timeline;
        const isAsked = (change: Change) => changes.some(({ requestId }) => requestId === change.requestId);
        const changed = records.getUnsure(items).filter(isAsked);
        const rows = changed.flatMap(({ ids }) => ids.flatMap((one) => records.getTold(items, one) ?? []));
        const places = rows.map((row) => getPlace(timeline, row)).sort((a, b) => a - b);
        const starts: number[] = [];
        // Not up to the end of the page: new records, which the app does not know yet, shift the others there.
        for (const place of places) if (place >= (starts.at(-1) ?? -RELOADED) + RELOADED / 2) starts.push(place);
        return starts.map((start) => ({ id, ...getPageAt(start, RELOADED) }));
      }),

    /** For `loadFurther`. */
    getReach: (timeline: Timeline<Row> = getInitialState()): Reach => ({
      page: timeline.page,
      end: timeline.part?.from,
      index: (timeline.above ?? 0) + getUnbroken(timeline).length - 1,
    }),

    /**
     * Handles the loads of pages. Call it after all `addCase` of the slice. `toPage`: needed if the load's result has
     * its records under another name.
     */
    addPages<State, Argument extends Partial<TimelineLoad> | undefined, Result = PagedResponse<Row>>(
      builder: ActionReducerMapBuilder<State>,
      load: Thunk<NoInfer<Result>, Argument>,
      getTimeline: (state: Draft<State>, argument: Argument) => Timeline<Row>,
      toPage = (result: Result) => result as PagedResponse<Row>,
    ) {
      builder
        .addMatcher(load.pending.match, (state, { meta }) => {
          begin(getTimeline(state, meta.arg), meta.requestId);
        })
        .addMatcher(load.fulfilled.match, (state, { payload, meta }) => {
          const timeline = getTimeline(state, meta.arg);
          end(timeline, meta);
          answerPage(timeline, meta.requestId, toPage(payload), meta.arg);
        })
        .addMatcher(load.rejected.match, (state, { meta }) => end(getTimeline(state, meta.arg), meta));
      records.addLoad<State, Result, Argument>(builder, load, (state, argument) => getTimeline(state, argument).items);
    },
  };
}
