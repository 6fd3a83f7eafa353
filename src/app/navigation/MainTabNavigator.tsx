/*
 * Builds the tab navigator from components that the caller passes in, one for each tab route.
 */
import { createBottomTabNavigator } from '@react-navigation/bottom-tabs';
import type { ComponentType } from 'react';
import { TABS_ID } from '@/core/navigation/navigationService';
import { Routes } from '@/core/navigation/tabs';
import type { TabRouteParams } from '@/core/navigation/types';

const Tabs = createBottomTabNavigator<TabRouteParams, typeof TABS_ID>();

/**
 * The order of the tabs. The inbox must stay first, because `uncoverInbox` selects it by index 0
 * when "back" leads to "/".
 */
const order = [Routes.Inbox, Routes.Teamchat, Routes.Reviews, Routes.Profile];

export function MainTabNavigator({ screens }: { screens: { [Name in keyof TabRouteParams]: ComponentType } }) {
  return (
    <Tabs.Navigator id={TABS_ID} initialRouteName={Routes.Inbox} screenOptions={{ headerShown: false }}>
      {order.map((name) => (
        <Tabs.Screen key={name} name={name} component={screens[name]} />
      ))}
    </Tabs.Navigator>
  );
}
