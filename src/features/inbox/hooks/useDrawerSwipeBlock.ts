import type { DrawerNavigationProp } from '@react-navigation/drawer';
import { type ParamListBase, useFocusEffect, useNavigation } from '@react-navigation/native';
import { useCallback } from 'react';
import { DRAWER_ID } from '@/core/navigation/navigationService';
import { useAppSelector } from '@/core/store/store';
import { isMultiSelection } from '../state/selection';

type Drawer = DrawerNavigationProp<ParamListBase>;

/** Lets a swipe from the edge open the drawer, but only on this screen and while no conversations are selected. */
export function useDrawerSwipeBlock() {
  const navigation = useNavigation();
  const isSelecting = useAppSelector(isMultiSelection);
  // `useFocusEffect` runs again for every new function. The compiler does not guarantee a stable one.
  const allow = useCallback(() => {
    const drawer = navigation.getParent<Drawer | undefined>(DRAWER_ID);
    drawer?.setOptions({ swipeEnabled: !isSelecting });
    return () => drawer?.setOptions({ swipeEnabled: false });
  }, [navigation, isSelecting]);
  useFocusEffect(allow);
}
