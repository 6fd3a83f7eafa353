/*
 * Checks what a mail with an HTML address shows while the device is offline.
 */
import { onlineManager, QueryClientProvider } from '@tanstack/react-query';
import { render, screen } from '@testing-library/react';
import { QUERY_CLIENT } from '@/core/api/query/queryClient';
import { Html } from './Html';

beforeEach(() => {
  // The browser flag and React Query's own state are both set to offline. By default React Query
  // then pauses a request instead of failing it, so waiting for an error alone would never end.
  jest.spyOn(navigator, 'onLine', 'get').mockReturnValue(false);
  onlineManager.setOnline(false);
});

test.each([
  ['the plain text', 'Good morning', 'Good morning'],
  ['a retry, if there is no plain text', '', 'Try again'],
])('without a connection a mail shows %s', async (_, message, shown) => {
  render(
    <QueryClientProvider client={QUERY_CLIENT}>
      <Html html="http://localhost/mail.html" message={message} />
    </QueryClientProvider>,
  );
  await screen.findByText(shown);
});
