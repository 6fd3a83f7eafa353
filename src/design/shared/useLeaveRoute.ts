import { StackActions, useNavigation, useRoute } from '@react-navigation/native';

/**
 * Returns a function that closes the current screen, even if another one covers it. A `count` of 2 also closes the one
 * below.
 */
export function useLeaveRoute() {
  const navigation = useNavigation();
  const { key } = useRoute();
  return (count = 1) => {
    if (navigation.canGoBack())
      navigation.dispatch({ ...StackActions.pop(count), source: key, target: navigation.getState()?.key });
  };
}
