/*
 * Puts three list screens on one native stack that starts at Overview and shows no header of its
 * own. The shared layout wraps each screen in FocusReturn, so a screen added here gets it without
 * further code.
 */
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import type { InnerRouteParams } from '@/core/navigation/types';
import { FocusReturn } from '@/design/shared/FocusReturn';
import { DirectsScreen } from './DirectsScreen';
import { OverviewScreen } from './OverviewScreen';
import { ThreadsScreen } from './ThreadsScreen';

/**
 * Picked from the app's inner routes, so the params stay the same in both places and a name that
 * is missing there does not compile.
 */
type Routes = Pick<InnerRouteParams, 'Overview' | 'Directs' | 'Threads'>;

const Stack = createNativeStackNavigator<Routes>();

/** The tab "Team Chat". */
export default function TeamchatNavigator() {
  return (
    <Stack.Navigator
      initialRouteName="Overview"
      screenOptions={{ headerShown: false }}
      screenLayout={({ children }) => <FocusReturn>{children}</FocusReturn>}
    >
      <Stack.Screen name="Overview" component={OverviewScreen} />
      <Stack.Screen name="Directs" component={DirectsScreen} />
      <Stack.Screen name="Threads" component={ThreadsScreen} />
    </Stack.Navigator>
  );
}
