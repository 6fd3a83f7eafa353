import { InboxSwipeableController } from './InboxSwipeableController';

const nextFrame = () => new Promise((resolve) => requestAnimationFrame(resolve));
const OPEN = -1;
const CLOSED = 0;
const row = (rowState: number) => ({ rowState, close: jest.fn() });

test('closes the other open rows when one opens, and all when it is cleared', async () => {
  const rows = { first: row(OPEN), second: row(OPEN), third: row(CLOSED) };
  const countCloses = () =>
    Object.fromEntries(Object.entries(rows).map(([name, { close }]) => [name, close.mock.calls.length]));
  InboxSwipeableController.add(rows);
  InboxSwipeableController.onOpen('second');
  expect(rows.first.close).not.toHaveBeenCalled();
  await nextFrame();
  expect(countCloses()).toEqual({ first: 1, second: 0, third: 0 });

  InboxSwipeableController.remove('first');
  InboxSwipeableController.clear();
  await nextFrame();
  expect(countCloses()).toEqual({ first: 1, second: 1, third: 0 });
  expect(InboxSwipeableController.refs).toEqual({});
});
