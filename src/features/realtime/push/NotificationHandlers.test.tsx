/*
 * Checks where a pressed notification leads. The tests render `NotificationHandlers`, press a
 * notification through the global push object, and look at the current route or the store. They
 * cover a redirect that has to wait for the first screen, a list of reviews that is older than the
 * notification, and a tab that was left with another review open.
 */
import { NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { render, waitFor } from '@testing-library/react';
import { act } from 'react';
import { openLink } from '@/app/links/linking';
import { beginWithPlatform, platform } from '@/core/api/testing/platform';
import { sleep } from '@/core/helpers/sleep';
import { getCurrentRoute, navigate, navigationRef } from '@/core/navigation/navigationService';
import { store } from '@/core/store/store';
import { getReviewsConfig, refreshReviews } from '@/features/reviews/state/actions';
import { getReviewsByCategory } from '@/features/reviews/state/selectors';
import { renderScreens } from '../../../../test/renderScreens';
import { NotificationHandlers } from './NotificationHandlers';

/**
 * `act` lets the state changes and effects of the press finish before the test goes on.
 */
const press = (additionalData: object) =>
  act(async () =>
    (globalThis as unknown as { corvalinePush: { open: (one: object) => void } }).corvalinePush.open({
      additionalData,
    }),
  );

// The second value is the workspace that is active when the screens appear, the third is the route
// expected then.
test.each([
  ['opens', 'acme', 'Chat'],
  ['is forgotten if the workspace has changed', 'other', 'Main'],
])('a conversation that waits for the first screen %s', async (_, latest, route) => {
  const draw = (workspaceId: string) => (
    <NotificationHandlers workspaceId={workspaceId} switchWorkspace={() => {}} onOpen={() => {}} />
  );
  const { rerender, unmount } = render(draw('acme'));
  // The notification is for the active workspace, so it is handled at once, but there is no screen
  // yet and the redirect has to wait.
  await press({ notificationType: 'NEW_MESSAGE', conversationId: 'a', workspaceId: 'acme' });
  // With 'other' the waiting redirect belongs to a workspace that is no longer active and must be
  // dropped, which leaves the user on 'Main'.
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
    // Added after the list has loaded, so the store can get this review only if the press loads
    // the list again. Its time is the latest, which is why it is expected first.
    if (known) reviews.set('new', { ...known, id: 'new', createdAt: new Date().toISOString() });
    // Neither the component nor the notification names a workspace, so nothing has to be switched.
    const { unmount } = render(<NotificationHandlers switchWorkspace={() => {}} onOpen={() => {}} />);
    await press({ notificationType: 'NEW_REVIEW' });
    await waitFor(() => expect(getReviewsByCategory(store.getState()).all[0]?.id).toBe('new'));
    unmount();
  });
});

const Stack = createNativeStackNavigator();
/**
 * The screens are empty because the test looks only at routes.
 */
const Nothing = () => null;
const Reviews = () => (
  <Stack.Navigator>
    <Stack.Screen name="ReviewList" component={Nothing} />
    <Stack.Screen name="Review" component={Nothing} />
  </Stack.Navigator>
);
/**
 * The nesting matters: a redirect to 'Reviews' must also reach into the inner stack, where
 * 'Review' may lie on top of the list.
 */
const Main = () => (
  <Stack.Navigator>
    <Stack.Screen name="Reviews" component={Reviews} />
  </Stack.Navigator>
);

const toReviews = {
  notification: () => press({ notificationType: 'NEW_REVIEW' }),
  'link in a mail': () => act(async () => openLink(`${window.location.origin}/reviews`)),
};

test.each(Object.entries(toReviews))(
  'each %s about a new review opens the list, although the tab was left with an earlier one',
  async (_, open) => {
    // The container gets the shared `navigationRef`, through which `navigate` and
    // `getCurrentRoute` reach these screens.
    render(
      <NavigationContainer ref={navigationRef}>
        <Stack.Navigator>
          <Stack.Screen name="Main" component={Main} />
        </Stack.Navigator>
        <NotificationHandlers switchWorkspace={() => {}} onOpen={() => {}} />
      </NavigationContainer>,
    );
    // The second round shows that opening the list works again after it has worked once. The ids
    // differ, so the check of the parameters proves that the new review was open.
    for (const id of ['a', 'b']) {
      await act(async () => navigate('Review', { id }));
      expect(getCurrentRoute()?.params).toEqual({ id });
      await open();
      expect(getCurrentRoute()?.name).toBe('ReviewList');
    }
  },
);
