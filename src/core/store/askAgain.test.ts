/*
 * Drives `askAgain` through the real store with a request that times out once and then succeeds,
 * and counts how often it is sent.
 */
import { waitFor } from '@testing-library/react';
import { TimeoutError } from '../api/errors';
import { askAgain } from './askAgain';
import { createAppThunk, store } from './store';

// Pauses made with `sleep` end at once here.
jest.mock('../helpers/sleep', () => ({ sleep: async () => {} }));

test('a change with an unknown outcome is asked for until the platform answers, and not after that', async () => {
  const request = jest.fn(async () => {}).mockRejectedValueOnce(new TimeoutError());
  const load = createAppThunk('test/load', request);
  askAgain(
    () => [{ requestId: 'change' }],
    () => [load()],
  );
  store.dispatch({ type: 'test/news' });
  await waitFor(() => expect(request).toHaveBeenCalledTimes(2));

  store.dispatch({ type: 'test/news' });
  // Nothing signals that a request was not sent, so a wrong third one gets 20 ms to show up.
  await new Promise((resolve) => setTimeout(resolve, 20));
  expect(request).toHaveBeenCalledTimes(2);
});
