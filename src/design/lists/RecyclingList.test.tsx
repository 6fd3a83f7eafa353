import { act, fireEvent, render, screen, waitFor } from '@testing-library/react';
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

test('a refreshing list shows that until the refresh has ended', async () => {
  const load = Promise.withResolvers<void>();
  render(<RecyclingList data={['Hello']} renderItem={() => null} onRefresh={() => load.promise} />);
  fireEvent.click(screen.getByRole('button', { name: 'Refresh' }));
  screen.getByLabelText('Loading');
  await act(async () => load.resolve());
  await waitFor(() => expect(screen.queryByLabelText('Loading')).toBeNull());
});

test('the refresh button disappears when refreshing is turned off', () => {
  const draw = (canRefresh: boolean) => (
    <RecyclingList data={['Hello']} renderItem={() => null} onRefresh={async () => {}} canRefresh={canRefresh} />
  );
  const { rerender } = render(draw(true));
  const button = screen.getByRole('button', { name: 'Refresh' });
  fireEvent.wheel(button, { deltaY: -100 });
  expect(button.parentElement).toHaveProperty('style.pointerEvents', 'auto');
  rerender(draw(false));
  expect(button.parentElement).toHaveProperty('style.pointerEvents', 'none');
});
