import { type EventArg, type NavigationAction, useNavigation } from '@react-navigation/native';
import { useEffect } from 'react';

type BeforeRemove = EventArg<'beforeRemove', true, { action: NavigationAction }>;

/** Calls the listener before the current screen is taken off the stack, whatever the cause. */
export function useReactNavigationBeforeRemoveListener(listener: (event: BeforeRemove) => void) {
  const navigation = useNavigation();
  useEffect(() => navigation.addListener('beforeRemove', listener), [navigation, listener]);
}
