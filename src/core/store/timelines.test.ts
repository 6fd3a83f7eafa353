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
  ['older pages go on where the part ends', [load(0, [9, 8]), load(1, [7, 6])], [9, 8, 7, 6]],
  ['what a page covers but lacks was deleted', [load(0, [9, 8, 7]), tell(10), load(0, [9, 7])], [9, 7]],
  ['what stands below a reload stays', [load(0, [9, 8]), load(1, [7, 6]), load(0, [10, 9])], [10, 9, 8, 7, 6]],
  ['after a gap it begins anew', [load(0, [9, 8]), tell(20), load(0, [20, 19])], [20, 19]],
  ['… until the gap is filled', [load(0, [9, 8]), load(0, [20, 19]), load(1, [18, 9])], [20, 19, 18, 9]],
  ['what has come alone waits behind the gap', [load(0, [9, 8]), tell(2)], [9, 8]],
  ['… until the last page is there', [load(0, [9, 8]), tell(2), load(1, [7, 2], null)], [9, 8, 7, 2]],
])('%s', (_, steps, expected) => {
  expect(play(...steps)).toEqual(expected);
});
