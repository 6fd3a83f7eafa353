import { fireEvent } from '@testing-library/react';
import { addBackKeyListener } from './backKey';

test('Escape closes only one thing, however long it is held', () => {
  const close = jest.fn(() => true);
  const stop = addBackKeyListener(close);
  for (const repeat of [false, true, true]) fireEvent.keyDown(document.body, { key: 'Escape', repeat });
  expect(close).toHaveBeenCalledTimes(1);
  stop();
});
