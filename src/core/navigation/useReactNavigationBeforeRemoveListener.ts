import { type EventArg, type NavigationAction, useNavigation } from '@react-navigation/native';
import { useEffect } from 'react';

type BeforeRemove = EventArg<'beforeRemove', true, { action: NavigationAction }>;

/** Calls the listener before the current screen is removed, for whatever reason. */
export function useReactNavigationBeforeRemoveListener(listener: (event: BeforeRemove) => void) {
  const navigation = useNavigation();
  useEffect(() => navigation.addListener('beforeRemove', listener), [navigation, listener]);
}
