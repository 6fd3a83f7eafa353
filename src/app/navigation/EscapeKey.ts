import type { NavigationState, PartialState } from '@react-navigation/native';
import { useEffect } from 'react';
import { goBack, navigationRef } from '@/core/navigation/navigationService';
import { addBackKeyListener } from '@/platform/backKey';

/** Whether the visible screen was opened above another one. Going back from any other screen would change the tab. */
function isAboveAnother(state: NavigationState | PartialState<NavigationState> | undefined): boolean {
  if (!state) return false;
  const { type, index = 0, routes } = state;
  return (type === 'stack' && index > 0) || isAboveAnother(routes[index]?.state);
}

function leave() {
  const isAbove = navigationRef.isReady() && isAboveAnother(navigationRef.getRootState());
  if (isAbove) goBack();
  return isAbove;
}

/**
 * For browsers: Escape closes a screen that was opened above another one. On phones, React Navigation handles the back
 * key itself. Must be mounted before the navigators: listeners added later are called first, so that sheets, alerts and
 * selections are closed before the screen.
 */
export function EscapeKey() {
  useEffect(() => addBackKeyListener(leave), []);
  return null;
}
