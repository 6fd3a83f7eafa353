import { createTimelines } from './timelines';

type Row = { id: string; at: number };
const timelines = createTimelines<Row>({ getTime: ({ at }) => at });

/** Rows whose ids are their times. */
const toRows = (...times: number[]) => times.map((at): Row => ({ id: `${at}`, at }));
const page = (current: number, next: number | null = current + 1) => ({ current, next, previous: null });

function play(...steps: ((timeline: ReturnType<typeof timelines.getInitialState>) => void)[]) {
  const timeline = timelines.getInitialState();
  for (const step of steps) step(timeline);
  return timelines.getUnbroken(timeline).map(({ at }) => at);
}
const load =
  (asked: number, times: number[], next: number | null = asked + 1) =>
  (timeline: ReturnType<typeof timelines.getInitialState>) =>
    timelines.answerPage(timeline, '', { items: toRows(...times), page: page(asked, next) }, { page: asked });
const tell = (at: number) => (timeline: ReturnType<typeof timelines.getInitialState>) =>
  timelines.add(timeline.items, { id: `${at}`, at });

test.each([
  ['a page that overlaps with the loaded part extends it', [load(0, [9, 8]), load(1, [8, 7])], [9, 8, 7]],
  [
    'a page without an overlap is not shown, because entries between may be missing',
    [load(0, [9, 8]), load(1, [6, 5])],
    [9, 8],
  ],
  [
    'an entry that the newest page should contain but does not was deleted',
    [load(0, [9, 8, 7]), tell(10), load(0, [9, 7])],
    [9, 7],
  ],
  [
    'older entries stay after a reload of the newest page',
    [load(0, [9, 8]), load(1, [8, 7]), load(0, [10, 9])],
    [10, 9, 8, 7],
  ],
  ['after a gap only the new page is shown', [load(0, [9, 8]), tell(20), load(0, [20, 19])], [20, 19]],
  [
    'the older entries return when the gap is filled',
    [load(0, [9, 8]), load(0, [20, 19]), load(1, [19, 18, 9])],
    [20, 19, 18, 9],
  ],
  ['a single entry behind a gap is not shown', [load(0, [9, 8]), tell(2)], [9, 8]],
  [
    'a single entry is shown when all newer pages have loaded',
    [load(0, [9, 8]), tell(2), load(1, [8, 7, 2])],
    [9, 8, 7, 2],
  ],
  ['a single entry is shown at once when the last page has loaded', [load(0, [9, 8], null), tell(2)], [9, 8, 2]],
])('%s', (_, steps, expected) => {
  expect(play(...steps)).toEqual(expected);
});
