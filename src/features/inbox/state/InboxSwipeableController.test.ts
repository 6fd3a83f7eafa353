import { InboxSwipeableController } from './InboxSwipeableController';

const nextFrame = () => new Promise((resolve) => requestAnimationFrame(resolve));
const row = (rowState: number) => ({ rowState, close: jest.fn() });

it('keeps one row open', async () => {
  const rows = { a: row(-1), b: row(-1), c: row(0) };
  InboxSwipeableController.add(rows);
  InboxSwipeableController.onOpen('b');
  expect(rows.a.close).not.toHaveBeenCalled();
  await nextFrame();
  expect(Object.values(rows).map(({ close }) => close.mock.calls.length)).toEqual([1, 0, 0]);

  InboxSwipeableController.remove('a');
  InboxSwipeableController.clear();
  await nextFrame();
  expect(Object.values(rows).map(({ close }) => close.mock.calls.length)).toEqual([1, 1, 0]);
  expect(InboxSwipeableController.refs).toEqual({});
});
