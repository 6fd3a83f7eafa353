import { NavigationContainer } from '@react-navigation/native';
import { type PropsWithChildren, useEffect, useRef, useState } from 'react';
import { navigationRef } from '@/core/navigation/navigationService';
import { ampli } from '@/core/observability/Ampli';
import { useAuth } from '@/core/session/AuthProvider';
import { isShare } from '@/core/session/shareMode';
import { crashReporting } from '@/platform/crashReporting';
import { forgetAddress, leaveClosedScreens, putAddressBelow, reloadOnMoves } from '@/platform/history';
import { monitoring } from '@/platform/monitoring';
import { isAboveTabs, linking } from './linking';
import { toEventScreenName } from './toEventScreenName';
import { useGlobalStyleRules } from './useGlobalStyleRules';
import { useIncomingLinks } from './useIncomingLinks';

function trackView() {
  const route = navigationRef.getCurrentRoute();
  if (route) void monitoring.trackView(route.key, route.name);
  return route;
}

function watch() {
  crashReporting.watchNavigation(navigationRef);
  trackView();
}

/** The container of all navigators. It is also there when nobody is signed in. */
export function NavigationProvider({ children }: PropsWithChildren) {
  const theme = useGlobalStyleRules();
  const lastName = useRef('');
  const { isAuthenticated, isLoading } = useAuth();
  const [wasSignedIn, setWasSignedIn] = useState(false);
  if (isAuthenticated && !wasSignedIn) setWasSignedIn(true);
  // Once, and before the container reads the address and follows its changes.
  const [endReloads] = useState(() => {
    putAddressBelow('/', isAboveTabs);
    leaveClosedScreens();
    return reloadOnMoves();
  });
  useIncomingLinks();

  function start() {
    endReloads();
    watch();
  }
  function reportScreen() {
    const route = trackView();
    if (!route?.name || route.name === lastName.current) return;
    lastName.current = route.name;
    void ampli.screenViewed(toEventScreenName(route.name, route.params));
  }

  // After a sign-out the browser's "back" has no screens to lead to. At the start the container must read the address,
  // although nobody is signed in yet.
  const isSignedOut = wasSignedIn && !isAuthenticated;
  useEffect(() => {
    // After a reload the next user would start in the conversation that the previous one had open.
    if (isSignedOut && !isLoading) forgetAddress();
  }, [isSignedOut, isLoading]);

  return (
    <NavigationContainer
      ref={navigationRef}
      linking={{ ...linking, enabled: !isShare && !isSignedOut }}
      theme={theme}
      onReady={start}
      onStateChange={reportScreen}
      documentTitle={{ formatter: () => 'Corvaline' }}
    >
      {children}
    </NavigationContainer>
  );
}
