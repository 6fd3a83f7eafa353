import { useEffect } from 'react';
import { Platform } from 'react-native';
import { goBack, navigationRef } from '@/core/navigation/navigationService';
import { addBackKeyListener } from '@/platform/backKey';
import { bottomSheetRoutes, fullScreenRoutes, stackModalRoutes } from '../routes';

const aboveTabs = { ...fullScreenRoutes, ...bottomSheetRoutes, ...stackModalRoutes };

function leave() {
  const name = navigationRef.isReady() ? navigationRef.getCurrentRoute()?.name : undefined;
  const isAbove = name !== undefined && name in aboveTabs;
  if (isAbove) goBack();
  return isAbove;
}

/**
 * In the browser Escape leaves a screen above the tabs, as the back key of a phone does, which the navigation hears by
 * itself. It stands before the navigators: who listens later is asked first, and sheets, alerts and selections are.
 */
export function EscapeKey() {
  useEffect(() => {
    if (Platform.OS === 'web') return addBackKeyListener(leave);
  }, []);
  return null;
}
