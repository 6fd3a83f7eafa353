import { StackActions, useNavigation, useRoute } from '@react-navigation/native';

/**
 * Returns a function that closes the current screen, even if another one covers it. Called again while the screen
 * disappears, it does nothing. A `count` of 2 also closes the screen below.
 */
export function useLeaveRoute(count = 1) {
  const navigation = useNavigation();
  const { key } = useRoute();
  return () => {
    if (!navigation.canGoBack()) return;
    const state = navigation.getState();
    if (!state?.routes.some((route) => route.key === key)) return;
    // The first screen of a tab cannot be closed. "Back" leads to the previous tab then.
    if (state.routes[0]?.key === key) navigation.goBack();
    else navigation.dispatch({ ...StackActions.pop(count), source: key, target: state.key });
  };
}
