import { render, waitFor } from '@testing-library/react';
import { act } from 'react';
import { beginWithPlatform, platform } from '@/core/api/testing/platform';
import { sleep } from '@/core/helpers/sleep';
import { getCurrentRoute } from '@/core/navigation/navigationService';
import { store } from '@/core/store/store';
import { getReviewsConfig, refreshReviews } from '@/features/reviews/state/actions';
import { getReviewsByCategory } from '@/features/reviews/state/selectors';
import { renderScreens } from '../../../../test/renderScreens';
import { NotificationHandlers } from './NotificationHandlers';

const press = (additionalData: object) =>
  act(async () =>
    (globalThis as unknown as { corvalinePush: { open: (one: object) => void } }).corvalinePush.open({
      additionalData,
    }),
  );

test.each([
  ['opens', 'acme', 'Chat'],
  ['is forgotten if the workspace has changed', 'other', 'Main'],
])('a conversation that waits for the first screen %s', async (_, latest, route) => {
  const draw = (workspaceId: string) => (
    <NotificationHandlers workspaceId={workspaceId} switchWorkspace={() => {}} onOpen={() => {}} />
  );
  const { rerender, unmount } = render(draw('acme'));
  await press({ notificationType: 'NEW_MESSAGE', conversationId: 'a', workspaceId: 'acme' });
  rerender(draw(latest));
  const screens = renderScreens();
  // `useRedirect` looks every 400 ms whether there is a screen.
  await sleep(500);
  expect(getCurrentRoute()?.name).toBe(route);
  screens.unmount();
  unmount();
});

describe('with a platform', () => {
  beginWithPlatform();

  test('the list of reviews has the one that a pressed notification is about', async () => {
    await store.dispatch(getReviewsConfig());
    await store.dispatch(refreshReviews());
    const { reviews } = platform.workspace;
    const [known] = reviews.values();
    if (known) reviews.set('new', { ...known, id: 'new', createdAt: new Date().toISOString() });
    const { unmount } = render(<NotificationHandlers switchWorkspace={() => {}} onOpen={() => {}} />);
    await press({ notificationType: 'NEW_REVIEW' });
    await waitFor(() => expect(getReviewsByCategory(store.getState()).all[0]?.id).toBe('new'));
    unmount();
  });
});
