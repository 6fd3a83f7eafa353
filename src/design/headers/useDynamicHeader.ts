import { useIsFocused, useNavigation } from '@react-navigation/native';
import { type ReactElement, useLayoutEffect } from 'react';

/** Sets the element as the screen's header as soon as the screen has the focus. Without an element there is none. */
export function useDynamicHeader(header?: ReactElement) {
  const navigation = useNavigation();
  const isFocused = useIsFocused();
  // Set it before the first paint, or the content would move down when the header appears.
  useLayoutEffect(() => {
    if (isFocused) navigation.setOptions({ headerShown: true, header: () => header ?? null });
  }, [navigation, isFocused, header]);
}
