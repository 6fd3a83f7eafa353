import { StackActions, useNavigation, useRoute } from '@react-navigation/native';

/** Returns a function that closes the current screen, even if another one covers it. */
export function useLeaveRoute() {
  const navigation = useNavigation();
  const { key } = useRoute();
  return () => {
    if (navigation.canGoBack())
      navigation.dispatch({ ...StackActions.pop(), source: key, target: navigation.getState()?.key });
  };
}
