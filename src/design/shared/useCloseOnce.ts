import { StackActions, useNavigation, useRoute } from '@react-navigation/native';
import { useRef } from 'react';

/**
 * Closes the screen that calls it, whatever lies on top by then. Only the first call counts: a second press on a screen
 * that already leaves would report twice and close the screen beneath. `report` runs before the screen goes.
 */
export function useCloseOnce() {
  const navigation = useNavigation();
  const route = useRoute();
  const isClosing = useRef(false);
  return (report?: () => void): boolean => {
    if (isClosing.current) return false;
    isClosing.current = true;
    report?.();
    if (navigation.canGoBack())
      navigation.dispatch({ ...StackActions.pop(), source: route.key, target: navigation.getState()?.key });
    return true;
  };
}
