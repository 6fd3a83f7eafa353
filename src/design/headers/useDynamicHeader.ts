import { useIsFocused, useNavigation } from '@react-navigation/native';
import { type ReactElement, useLayoutEffect } from 'react';

/** Shows the element as the header while the screen has the focus. */
export function useDynamicHeader(header?: ReactElement) {
  const navigation = useNavigation();
  const isFocused = useIsFocused();
  // Set it before the first paint, or the content would move down when the header appears.
  useLayoutEffect(() => {
    if (isFocused) navigation.setOptions({ headerShown: true, header: () => header ?? null });
  }, [navigation, isFocused, header]);
}
