import { render, screen, waitFor } from '@testing-library/react';
import { SAMPLES_KEY } from './gifSamples';
import { GifGrid, gifs } from './gifs';

const rest = {
  onSelect: () => {},
  loadingColor: 'grey',
  cellSpacing: 9,
  cornerRadius: 12,
  EmptyView: <></>,
  renderFailure: () => <></>,
};

test('the results of another search show from the top', async () => {
  gifs.configure(SAMPLES_KEY);
  const { container, rerender } = render(<GifGrid {...rest} query="" />);
  await screen.findByRole('button', { name: 'coffee break' });
  if (container.firstElementChild) container.firstElementChild.scrollTop = 300;

  rerender(<GifGrid {...rest} query="rocket" />);
  await waitFor(() => expect(screen.getAllByRole('button')).toHaveLength(1));
  expect(container.firstElementChild?.scrollTop).toBe(0);
});
