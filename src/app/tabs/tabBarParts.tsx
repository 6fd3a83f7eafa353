/*
 * Builds the button, icon and label of a tab. Each exported function takes a route and returns a
 * renderer of the type that the navigator's options expect. The renderers of icon and label return
 * small components, because theme and language come from hooks. A finished press is counted in
 * `useTabPressLogger` under the route, which is also the id of the `TabBarBounce` around the icon.
 */
import type { BottomTabNavigationOptions } from '@react-navigation/bottom-tabs';
import { PlatformPressable } from '@react-navigation/elements';
import { Platform, type TextStyle, type ViewStyle } from 'react-native';
import type { TabRoute } from '@/core/navigation/types';
import { TabBarBounce } from '@/design/tabs/TabBarBounce';
import { TabIcon } from '@/design/tabs/TabIcon';
import { useTabPressLogger } from '@/design/tabs/useTabPressLogger';
import { Text } from '@/design/text/Text';
import { text } from '@/design/text/textStyles';
import { adaptable } from '@/design/theme/adaptable';
import { colors } from '@/design/theme/colors';
import { BIG_HIT_SLOP } from '@/design/theme/constants';
import { useColours } from '@/design/theme/useColours';
import { useTheme } from '@/design/theme/useTheme';
import { useLocalization } from '@/i18n/useLocalization';

/**
 * Removes `undefined` from an optional setting, leaving the type of its value.
 */
type Part<Name extends keyof BottomTabNavigationOptions> = NonNullable<BottomTabNavigationOptions[Name]>;

/**
 * `onPressOut` is taken out of the props so that the wrapper can add to it. The others pass
 * through, unless a prop after `rest` replaces them.
 */
export const tabBarButton =
  (route: TabRoute): Part<'tabBarButton'> =>
  ({ onPressOut, ...rest }) => (
    <PlatformPressable
      {...rest}
      // With a handler for long presses, a long press would not open the tab.
      onLongPress={undefined}
      hitSlop={BIG_HIT_SLOP}
      style={$button}
      onPressOut={(event) => {
        onPressOut?.(event);
        // Counts the press, which animates the icon.
        useTabPressLogger.toggle(route);
      }}
    />
  );

/**
 * `isUnread` comes from the counter: '9+' or 1 gives true, while 0 and an absent counter give
 * false.
 */
function Icon({ route, isFocused, isUnread }: { route: TabRoute; isFocused: boolean; isUnread: boolean }) {
  const { key } = useTheme();
  const { ink } = useColours();
  const color = isFocused ? ink : adaptable(key, colors.lunar.dark500, colors.greyscale.grey710);
  return (
    <TabBarBounce id={route}>
      <TabIcon route={route} color={color} isFocused={isFocused} isUnread={isUnread} />
    </TabBarBounce>
  );
}

/** The icon shows only whether there is something new, not how much. */
export const getTabBarIcon =
  (route: TabRoute, counter: number | string = 0): Part<'tabBarIcon'> =>
  ({ focused }) => <Icon route={route} isFocused={focused} isUnread={Boolean(counter)} />;

function Label({ route, color }: { route: TabRoute; color: string }) {
  const { t } = useLocalization();
  return <Text text={t.tabs.getTabName(route)} numberOfLines={1} color={color} style={$label} />;
}

/**
 * The option may also be a plain string, which `Exclude` rules out, so the result is known to be a
 * function.
 */
export const getTabBarLabel =
  (route: TabRoute): Exclude<Part<'tabBarLabel'>, string> =>
  ({ color }) => <Label route={route} color={color} />;

/**
 * Fills the whole item, so that a press beside the icon counts too, and lines the content up from
 * the top.
 */
const $button: ViewStyle = { width: '100%', height: '100%', alignItems: 'center', justifyContent: 'flex-start' };
const $label: TextStyle = {
  ...text.tab,
  width: '100%',
  textAlign: 'center',
  ...(Platform.OS === 'android' && { top: -5, backgroundColor: 'transparent' }),
};
