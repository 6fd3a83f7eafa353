/*
 * Renders one inbox with one channel and checks which parts take a press: the channel as a radio,
 * and nothing as a button.
 */
import { render, screen } from '@testing-library/react';
import { Entrypoints } from './Entrypoints';

test('only the channels of an inbox can be pressed, not its name', () => {
  const channels = [{ id: 'c', name: 'Support line', type: 'SMS' }];
  render(<Entrypoints title="Sales" channels={channels} onPress={() => {}} getCheckbox={() => undefined} />);
  expect(screen.getByRole('radio').textContent).toBe('Support line');
  screen.getByText('Sales');
  expect(screen.queryAllByRole('button')).toEqual([]);
});
