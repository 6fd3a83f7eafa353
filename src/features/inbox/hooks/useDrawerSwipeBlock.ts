import type { DrawerNavigationProp } from '@react-navigation/drawer';
import { type ParamListBase, useFocusEffect, useNavigation } from '@react-navigation/native';
import { useCallback } from 'react';
import { DRAWER_ID } from '@/core/navigation/navigationService';
import { useAppSelector } from '@/core/store/store';
import { isMultiSelection } from '../state/selection';

type Drawer = DrawerNavigationProp<ParamListBase>;

function useSwipe(swipeEnabled: boolean) {
  const navigation = useNavigation();
  // The focus effect runs anew with every new function, which the compiler does not promise to avoid.
  const allow = useCallback(() => {
    const drawer = navigation.getParent<Drawer | undefined>(DRAWER_ID);
    drawer?.setOptions({ swipeEnabled });
    return () => drawer?.setOptions({ swipeEnabled: false });
  }, [navigation, swipeEnabled]);
  useFocusEffect(allow);
}

/** On the inbox a swipe from the edge opens the drawer, unless conversations are being selected. */
export function useDrawerSwipeBlock() {
  useSwipe(!useAppSelector(isMultiSelection));
}

/** For screens under the drawer on which a swipe must never open it. */
export function useForceSwipeBlock() {
  useSwipe(false);
}
