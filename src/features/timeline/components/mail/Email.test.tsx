/*
 * Tests the mail row with the real store and query client, while the in-app browser is mocked.
 * They cover expanding and collapsing, links, the fallbacks for an HTML body that does not load,
 * and the title of its frame. Store, query client and remembered expansion outlive a single test,
 * so tests that depend on a fresh mail use ids of their own.
 */
import { QueryClientProvider } from '@tanstack/react-query';
import { act, cleanup, fireEvent, render, screen, waitFor } from '@testing-library/react';
import axios from 'axios';
import { Provider } from 'react-redux';
import '@/core/store/account/account';
import '@/core/store/team/team';
import '@/features/inbox/state/inbox';
import { QUERY_CLIENT } from '@/core/api/query/queryClient';
import { store } from '@/core/store/store';
import type { MessageAttachment } from '@/model/timeline';
import { openBrowser } from '@/platform/inAppBrowser';
import { Email, type EmailProps } from './Email';

// Replaces the browser so that a pressed link is recorded instead of opened.
jest.mock('@/platform/inAppBrowser', () => ({
  isInAppBrowserAvailable: async () => true,
  openBrowser: jest.fn(async () => {}),
}));

/**
 * The cast is needed because just these three fields are filled in.
 */
const attachments = ['a', 'b'].map((id) => ({ id, fileName: `${id}.zip`, contentType: '' }) as MessageAttachment);
/**
 * The text has one link without a scheme and one with a scheme and a full stop behind it, to test
 * where links start and end.
 */
const mail: EmailProps = {
  id: 'mail',
  conversationId: 'conversation',
  subject: 'Sofa',
  excerpt: 'Guten Tag',
  text: 'Guten Tag, siehe tannhof.app oder https://tannhof.example/a.',
  timestamp: '2026-03-01T10:00:00Z',
  attachments,
};

/**
 * The asynchronous `act` lets effects and resolved promises settle before a test looks at the
 * screen. Given props win over those of `mail`.
 */
const show = (props: Partial<EmailProps> = {}) =>
  act(async () => {
    render(
      <Provider store={store}>
        <QueryClientProvider client={QUERY_CLIENT}>
          <Email {...mail} {...props} />
        </QueryClientProvider>
      </Provider>,
    );
  });

test('a collapsed mail shows its first words and its files; a press on its header expands it', async () => {
  await show();
  screen.getByText('Guten Tag');
  screen.getByText('2 Attachments');
  expect(screen.queryByText('a.zip')).toBeNull();
  expect(screen.queryByText(/Sofa/)).toBeNull();

  // The expanded state is part of the query, so this also proves that the mail started collapsed.
  fireEvent.click(screen.getByRole('button', { expanded: false }));
  expect(screen.queryByText('Guten Tag')).toBeNull();
  screen.getByText('a.zip');
  // The count moves from the header to the block of files. Two matches would mean that the header
  // still shows it.
  expect(screen.getAllByText('2 Attachments')).toHaveLength(1);

  // The link without a scheme must open with http, and the full stop must not belong to the second
  // address.
  for (const link of screen.getAllByRole('link')) fireEvent.click(link);
  await waitFor(() =>
    expect(jest.mocked(openBrowser).mock.calls).toEqual([['http://tannhof.app'], ['https://tannhof.example/a']]),
  );
});

test('the first mail stays expanded when a newer one has arrived and its row is mounted again', async () => {
  await show({ id: 'read', isFirst: true });
  // Unmounts the first mail, so its component state is gone. The second one gets `isFirst: false`
  // and can be expanded only if that was remembered by id outside the component.
  cleanup();
  await show({ id: 'read', isFirst: false });
  screen.getByRole('button', { expanded: true });
});

test('an HTML body that cannot be loaded is replaced by the plain text, or can be loaded again if there is none', async () => {
  // Each request fails, so neither mail below gets its page.
  const get = jest.spyOn(axios, 'get').mockRejectedValue(new Error('Network Error'));
  const htmlUrl = 'https://files.test/mail.html';
  await show({ id: 'page', htmlUrl, text: 'Nur der Text', isFirst: true });
  await screen.findByText('Nur der Text');

  await show({ id: 'other page', htmlUrl, text: '', isFirst: true });
  const retry = await screen.findByRole('button', { name: 'Try again' });
  // Forgets the requests made so far but keeps the failing answer, so the one call expected below
  // comes from the press on the button.
  get.mockClear();
  fireEvent.click(retry);
  await waitFor(() => expect(get).toHaveBeenCalledTimes(1));
});

test('screen readers hear the subject as the name of the frame with the HTML body', async () => {
  // The text is HTML itself, so it is shown in the frame without a request. The frame is found
  // asynchronously because its component is imported on first use.
  await show({ text: '<html><body>Guten Tag</body></html>', isFirst: true });
  await screen.findByTitle('Sofa');
});
