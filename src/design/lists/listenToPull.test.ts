import { listenToPull } from './listenToPull';

test('the refresh button appears for a mouse near the top, but not for a finger', () => {
  const box = document.createElement('div');
  const onHint = jest.fn();
  const end = listenToPull(box, { topOffset: 0, onPull: jest.fn(), onRelease: jest.fn(), onHint });
  const move = (type: string, pointerType?: string) =>
    box.dispatchEvent(Object.assign(new MouseEvent(type, { clientY: 20 }), { pointerType }));

  // After a touch, browsers also send the events of a mouse.
  move('pointermove', 'touch');
  move('mousemove');
  expect(onHint).not.toHaveBeenCalled();
  move('pointermove', 'mouse');
  expect(onHint.mock.calls).toEqual([[true]]);
  end();
});
