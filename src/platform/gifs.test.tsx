/*
 * Tests the browser's GIF grid when its query changes: which results, messages and scroll position
 * survive until the next search has ended.
 */
import { render, screen, waitFor } from '@testing-library/react';
import { Text } from 'react-native';
import { SAMPLES_KEY } from './gifSamples';
import { GifGrid, gifs } from './gifs';

const rest = {
  onSelect: () => {},
  loadingColor: 'grey',
  cellSpacing: 9,
  cornerRadius: 12,
  EmptyView: <Text>Nothing found</Text>,
  renderFailure: () => <Text>Failed</Text>,
};

test('the results of another search show from the top', async () => {
  gifs.configure(SAMPLES_KEY);
  const { container, rerender } = render(<GifGrid {...rest} query="" />);
  await screen.findByRole('button', { name: 'coffee break' });
  if (container.firstElementChild) container.firstElementChild.scrollTop = 300;

  rerender(<GifGrid {...rest} query="rocket" />);
  // The old GIFs stay during the search, so wait until only the rocket is left.
  await waitFor(() => expect(screen.getAllByRole('button')).toHaveLength(1));
  expect(container.firstElementChild?.scrollTop).toBe(0);
});

test.each([
  ['Nothing found', () => Response.json({ data: [] })],
  ['Failed', () => Response.error()],
])('"%s" goes when another search begins', async (outcome, answer) => {
  // Not the samples' key, so the search reaches the mocked `fetch`.
  gifs.configure('key');
  const fetch = jest.spyOn(globalThis, 'fetch').mockImplementation(async () => answer());
  const { rerender } = render(<GifGrid {...rest} query="zzzz" />);
  await screen.findByText(outcome);
  // This search never ends, which keeps the grid in the state between the old outcome and the next
  // one.
  fetch.mockReturnValue(new Promise(() => {}));
  rerender(<GifGrid {...rest} query="cat" />);
  expect(screen.queryByText(outcome)).toBeNull();
  screen.getByRole('progressbar');
  fetch.mockRestore();
});
