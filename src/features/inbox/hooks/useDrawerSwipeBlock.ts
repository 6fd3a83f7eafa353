import type { DrawerNavigationProp } from '@react-navigation/drawer';
import { type ParamListBase, useFocusEffect, useNavigation } from '@react-navigation/native';
import { useCallback } from 'react';
import { DRAWER_ID } from '@/core/navigation/navigationService';
import { useAppSelector } from '@/core/store/store';
import { isMultiSelection } from '../state/selection';

type Drawer = DrawerNavigationProp<ParamListBase>;

function useSwipe(swipeEnabled: boolean) {
  const navigation = useNavigation();
  // `useFocusEffect` runs again for every new function. The compiler does not guarantee a stable one.
  const allow = useCallback(() => {
    const drawer = navigation.getParent<Drawer | undefined>(DRAWER_ID);
    drawer?.setOptions({ swipeEnabled });
    return () => drawer?.setOptions({ swipeEnabled: false });
  }, [navigation, swipeEnabled]);
  useFocusEffect(allow);
}

/** For the inbox: a swipe from the edge opens the drawer, except while conversations are selected. */
export function useDrawerSwipeBlock() {
  useSwipe(!useAppSelector(isMultiSelection));
}

/** For other screens of the drawer's navigator: a swipe never opens it. */
export function useForceSwipeBlock() {
  useSwipe(false);
}
