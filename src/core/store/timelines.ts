import type { ActionReducerMapBuilder, Draft } from '@reduxjs/toolkit';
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
}: {
  selectId?: (row: Row) => string;
  getTime: (row: Row) => number;
}) {
  const records = createRecords<Row>({
    selectId,
    sortComparer: (a, b) => getTime(b) - getTime(a),
    comesWhole: true,
  });

  const getInitialState = (): Timeline<Row> => ({ ...IDLE, page: EMPTY_PAGE, items: records.getInitialState() });

  function provide(timelines: Timelines<Row>, id: string): Timeline<Row> {
    timelines[id] ??= getInitialState();
    return timelines[id];
  }

  function answerPage(
    timeline: Timeline<Row>,
    requestId: string,
    { items: rows, page }: PagedResponse<Row>,
    { page: asked = 0, keepPage = false }: Pick<PageLoad, 'page' | 'keepPage'> = {},
  ) {
    const { items: table, part } = timeline;
    const isNewest = asked === 0;
    const times = rows.map(getTime);
    const from = isLastPage(page) ? 0 : Math.min(...times);
    const to = Math.max(0, ...times);

    const answered = new Set(rows.map(selectId));
    const { ids, entities } = records.read(table);
    const isMissing = (id: string) => {
      const time = getTime(entities[id] as Row);
      const isCovered = time > from && (isNewest || time < to);
      return isCovered && !answered.has(id) && !records.isNews(table, requestId, id);
    };
    records.forget(table, ids.filter(isMissing));
    records.answer(table, requestId, rows);

    // An older page goes on where the part ends.
    const joins = part && (!isNewest || from <= part.to);
    if (joins) timeline.part = { from: Math.min(part.from, from), to: Math.max(part.to, to) };
    else if (isNewest) timeline.part = { from, to };
    if (!keepPage) timeline.page = page;
    else if (isNewest && part && !joins) timeline.page = EMPTY_PAGE;
  }

  return {
    ...records,
    getInitialState,
    provide,
    getTables: (all: Timelines<Row>) => Object.values(all).flatMap((timeline) => (timeline ? timeline.items : [])),
    /** Takes over a page that any load has brought. */
    answerPage,

    /** Those that stand in one unbroken part, newest first. */
    getUnbroken: ({ items: { ids, entities }, part }: Timeline<Row>): Row[] =>
      ids.flatMap((id) => {
        const row = entities[id];
        return row && (!part || getTime(row) >= part.from) ? row : [];
      }),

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
