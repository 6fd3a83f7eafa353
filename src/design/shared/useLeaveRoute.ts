import { StackActions, useNavigation, useRoute } from '@react-navigation/native';

/** Takes the route that calls it away, whatever lies on top by then. */
export function useLeaveRoute() {
  const navigation = useNavigation();
  const { key } = useRoute();
  return () => {
    if (navigation.canGoBack())
      navigation.dispatch({ ...StackActions.pop(), source: key, target: navigation.getState()?.key });
  };
}
