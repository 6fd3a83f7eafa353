import {
  createNavigatorFactory,
  NavigationContainer,
  StackRouter,
  useNavigationBuilder,
} from '@react-navigation/native';
import { render } from '@testing-library/react';
import { navigationRef } from '@/core/navigation/navigationService';
import type { ChatRouteParams, TeamchatChatRouteParams } from '@/core/navigation/types';

/** A stack navigator that renders nothing for its screens. */
const Stack = createNavigatorFactory(function Screens(props: Parameters<typeof useNavigationBuilder>[1]) {
  const { NavigationContent } = useNavigationBuilder(StackRouter, props);
  return <NavigationContent>{null}</NavigationContent>;
})();
const Nothing = () => null;
const getId = ({ params }: { params?: ChatRouteParams }) => params?.conversationId;
const getTeamchatId = ({ params }: { params?: TeamchatChatRouteParams }) => params?.id;

/**
 * For tests of code that opens or changes screens: makes the navigation service work as in the app, without drawing
 * anything. `renderRoutes` draws the screens.
 */
export function renderScreens() {
  // Navigation changes need no `act` here, since no screen renders anything.
  (globalThis as { IS_REACT_ACT_ENVIRONMENT?: boolean }).IS_REACT_ACT_ENVIRONMENT = false;
  return render(
    <NavigationContainer ref={navigationRef}>
      <Stack.Navigator>
        <Stack.Screen name="Main" component={Nothing} />
        <Stack.Screen name="Chat" component={Nothing} getId={getId} />
        <Stack.Screen name="TeamchatChat" component={Nothing} getId={getTeamchatId} />
        <Stack.Screen name="Thread" component={Nothing} />
        <Stack.Screen name="SingleSelect" component={Nothing} />
      </Stack.Navigator>
    </NavigationContainer>,
  );
}
