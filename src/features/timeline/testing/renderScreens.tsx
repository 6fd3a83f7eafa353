import {
  createNavigatorFactory,
  NavigationContainer,
  StackRouter,
  useNavigationBuilder,
} from '@react-navigation/native';
import { render } from '@testing-library/react';
import { navigationRef } from '@/core/navigation/navigationService';
import type { ChatRouteParams } from '@/core/navigation/types';

/** A stack of screens that draws none of them. */
const Stack = createNavigatorFactory(function Screens(props: Parameters<typeof useNavigationBuilder>[1]) {
  const { NavigationContent } = useNavigationBuilder(StackRouter, props);
  return <NavigationContent>{null}</NavigationContent>;
})();
const Nothing = () => null;
const getId = ({ params }: { params?: ChatRouteParams }) => params?.conversationId;

/** For tests of what opens conversations and changes their screens: the navigation service works as in the app. */
export function renderScreens() {
  // Nothing is drawn that a test could look at too early.
  (globalThis as { IS_REACT_ACT_ENVIRONMENT?: boolean }).IS_REACT_ACT_ENVIRONMENT = false;
  return render(
    <NavigationContainer ref={navigationRef}>
      <Stack.Navigator>
        <Stack.Screen name="Main" component={Nothing} />
        <Stack.Screen name="Chat" component={Nothing} getId={getId} />
      </Stack.Navigator>
    </NavigationContainer>,
  );
}
