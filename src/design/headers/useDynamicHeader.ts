import { useIsFocused, useNavigation } from '@react-navigation/native';
import { type ReactElement, useLayoutEffect } from 'react';

/** Shows the element as the header of the screen whenever that has the focus. */
export function useDynamicHeader(header?: ReactElement) {
  const navigation = useNavigation();
  const isFocused = useIsFocused();
  // Before the first paint, or the screen would jump down when its header arrives.
  useLayoutEffect(() => {
    if (isFocused) navigation.setOptions({ headerShown: true, header: () => header ?? null });
  }, [navigation, isFocused, header]);
}
