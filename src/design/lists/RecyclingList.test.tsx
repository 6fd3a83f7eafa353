import { fireEvent, render, screen } from '@testing-library/react';
import { RecyclingList } from './RecyclingList';

jest.mock('@legendapp/list/react-native', () => ({
  LegendList: ({ onStartReached }: { onStartReached: () => void }) => <button type="button" onClick={onStartReached} />,
}));

test('a list that another screen covers loads nothing more at its start', () => {
  const height = jest.spyOn(HTMLElement.prototype, 'clientHeight', 'get').mockReturnValue(0);
  const load = jest.fn();
  render(<RecyclingList data={['Hello']} renderItem={() => null} onStartReached={load} />);
  fireEvent.click(screen.getByRole('button'));
  expect(load).not.toHaveBeenCalled();
  height.mockReturnValue(700);
  fireEvent.click(screen.getByRole('button'));
  expect(load).toHaveBeenCalledTimes(1);
});
