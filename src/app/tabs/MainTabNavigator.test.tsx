/*
 * Checks when the tab bar is visible, using the real store and navigation with empty screens.
 */
import { act, screen } from '@testing-library/react';
import '@/app/slices';
import { jumpTo } from '@/core/navigation/navigationService';
import { Routes } from '@/core/navigation/tabs';
import { store } from '@/core/store/store';
import { selectConversation } from '@/features/inbox/state/selection';
import { renderRoutes } from '../../../test/renderRoutes';
import { MainTabNavigator } from './MainTabNavigator';

// Without counters the tabs need no API client and show no marks.
jest.mock('./useTabBarCounters', () => ({ useTabBarCounters: () => ({}) }));

const Nothing = () => null;
const screens = { Home: Nothing, 'Team Chat': Nothing, Reviews: Nothing, Profile: Nothing };
const Tabs = () => <MainTabNavigator screens={screens} />;

test('the tab bar makes room for the actions of selected conversations, but only in the inbox', async () => {
  await renderRoutes({ Tabs }).open('Tabs');
  const findTab = () => screen.queryByRole('tab', { name: /Team/ });
  expect(findTab()).not.toBeNull();
  // `void` keeps `act` from getting the dispatched action as a return value.
  act(() => void store.dispatch(selectConversation('c1')));
  expect(findTab()).toBeNull();
  // From a notification, for example.
  act(() => jumpTo(Routes.Reviews));
  // The conversation is still selected: `jumpTo` presses no tab, so `pressTab` has not cleared it.
  expect(findTab()).not.toBeNull();
});
