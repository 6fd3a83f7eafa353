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
 * In the browser, Escape closes a screen above the tabs. On phones, React Navigation handles the back key itself. Must
 * be mounted before the navigators: listeners added later are called first, so that sheets, alerts and selections are
 * closed before the screen.
 */
export function EscapeKey() {
  useEffect(() => {
    if (Platform.OS === 'web') return addBackKeyListener(leave);
  }, []);
  return null;
}
