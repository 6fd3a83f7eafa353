/*
 * Renders the tab navigator with its bar. `MainTabNavigator` gets the screens from its caller and
 * combines them with titles, counters and the parts from `tabBarParts`. Hooks collect colours,
 * insets and the selection state first, and plain callbacks turn these into options for each
 * route. The bar lies over the screens, while the frame around the navigator keeps the space below
 * it free. A press runs `pressTab` before the navigator switches.
 */
import { type BottomTabNavigationOptions, createBottomTabNavigator } from '@react-navigation/bottom-tabs';
import { type ComponentType, Suspense } from 'react';
import { Platform, StyleSheet, View, type ViewStyle } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { TABS_ID } from '@/core/navigation/navigationService';
import { getSpaceBelowTabBar, Routes, TAB_BAR_HEIGHT, TAB_ITEM_HEIGHT } from '@/core/navigation/tabs';
import type { TabRoute, TabRouteParams } from '@/core/navigation/types';
import { useAppSelector } from '@/core/store/store';
import { LoadingOverlay } from '@/design/loading/LoadingOverlay';
import { Blur, useBarColour } from '@/design/shared/Blur';
import { adaptable } from '@/design/theme/adaptable';
import { colors } from '@/design/theme/colors';
import { useColours } from '@/design/theme/useColours';
import { useTheme } from '@/design/theme/useTheme';
import { isMultiSelection } from '@/features/inbox/state/selection';
import { useLocalization } from '@/i18n/useLocalization';
import { pressTab } from './pressTab';
import { getTabBarIcon, getTabBarLabel, tabBarButton } from './tabBarParts';
import { useTabBarCounters } from './useTabBarCounters';

const Tabs = createBottomTabNavigator<TabRouteParams, typeof TABS_ID>();

const isIos = Platform.OS === 'ios';
const isAndroid = Platform.OS === 'android';

/**
 * `bottom` is the safe area inset, and `getSpaceBelowTabBar` decides how much padding it leads to.
 * The ground colour shows in that strip.
 */
function useFrame(): ViewStyle {
  const backgroundColor = useColours().ground;
  const { bottom } = useSafeAreaInsets();
  return { flex: 1, backgroundColor, paddingBottom: getSpaceBelowTabBar(bottom) };
}

/**
 * The order here is the order in the bar. `as const` keeps the names as literals, so that they can
 * index `screens`, `titles` and `counters`.
 */
const tabs = [
  { name: Routes.Inbox, testID: 'INBOX_TAB' },
  { name: Routes.Teamchat, testID: 'TEAMCHAT_TAB' },
  { name: Routes.Reviews, testID: 'REVIEWS_TAB' },
  { name: Routes.Profile, testID: 'PROFILE_TAB' },
] as const;

/**
 * Reads the theme and the selection once per render and returns a plain function, since the
 * navigator asks for options per route and hooks may not run in such a callback.
 */
function useBarOptions(): (tab: TabRoute) => BottomTabNavigationOptions {
  const { key } = useTheme();
  const { ink } = useColours();
  const backgroundColor = useBarColour();
  const isSelecting = useAppSelector(isMultiSelection);
  return (tab) => ({
    tabBarActiveTintColor: ink,
    tabBarInactiveTintColor: adaptable(key, colors.lunar.dark500, colors.lightmode.text.disabled),
    tabBarStyle: [
      $bar,
      { backgroundColor, borderTopColor: adaptable(key, colors.lunar.dark150, '#E2E7EF') },
      // While conversations are selected, the bar with their actions takes this place. A notification can still open
      // another tab, and without the tab bar an iPhone has no way back from there.
      isSelecting && tab === Routes.Inbox && { display: 'none' },
    ],
  });
}

/** The app's four tabs. The tab bar covers the lower end of their screens. */
export function MainTabNavigator({ screens }: { screens: { [Name in keyof TabRouteParams]: ComponentType } }) {
  const { t } = useLocalization();
  const counters = useTabBarCounters();
  const getBarOptions = useBarOptions();
  const $frame = useFrame();
  // The `Record` type makes a tab without a title a type error.
  const titles: Record<TabRoute, string> = {
    Home: t.inbox.title(),
    'Team Chat': t.teamChat.title(),
    Reviews: t.reviews.title(),
    Profile: t.profile.tabTitle(),
  };
  // With `lazy` a screen mounts when it is first opened. `Suspense` sits around each screen and
  // not around the navigator, so the tab bar stays while the code of a screen is loading.
  return (
    <View style={$frame}>
      <Tabs.Navigator
        id={TABS_ID}
        initialRouteName={Routes.Inbox}
        screenOptions={({ route }) => ({
          ...getBarOptions(route.name),
          headerShown: false,
          lazy: true,
          tabBarLabelPosition: 'below-icon',
          tabBarHideOnKeyboard: isAndroid,
          tabBarItemStyle: $item,
          // Fills the bar behind its items, and `overflow` in `$bar` clips it.
          tabBarBackground: () => <Blur intensity={12} style={StyleSheet.absoluteFill} />,
        })}
        screenListeners={({ route }) => ({ tabPress: () => pressTab(route.name) })}
        screenLayout={({ children }) => <Suspense fallback={<LoadingOverlay />}>{children}</Suspense>}
      >
        {tabs.map(({ name, testID }) => (
          <Tabs.Screen
            key={name}
            name={name}
            component={screens[name]}
            options={{
              title: titles[name],
              tabBarButtonTestID: testID,
              tabBarButton: tabBarButton(name),
              tabBarIcon: getTabBarIcon(name, counters[name]),
              tabBarLabel: getTabBarLabel(name),
            }}
          />
        ))}
      </Tabs.Navigator>
    </View>
  );
}

/**
 * With an absolute position the bar takes no room in the layout, so screens reach below it. On iOS
 * 35 of its height are padding under the items. On other platforms the condition is `false`, and
 * spreading that adds nothing.
 */
const $bar: ViewStyle = {
  position: 'absolute',
  height: TAB_BAR_HEIGHT,
  borderTopWidth: 0.5,
  overflow: 'hidden',
  ...(isIos && { paddingBottom: 35 }),
  // `useFrame` already leaves room for the navigation bar.
  ...(isAndroid && { paddingBottom: 0 }),
};
/** The browser shows no system bar below the tab bar, so the items are centred. */
const $item: ViewStyle = { height: TAB_ITEM_HEIGHT, marginTop: Platform.select({ ios: 6, web: 8, default: 0 }) };
