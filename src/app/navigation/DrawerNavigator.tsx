import { createDrawerNavigator, useDrawerStatus } from '@react-navigation/drawer';
import { Suspense, useEffect, useState } from 'react';
import { DRAWER_ID } from '@/core/navigation/navigationService';
import { SCREEN_WIDTH } from '@/design/text/screen';
import { useColours } from '@/design/theme/useColours';
import { useControlLabels } from '@/i18n/controlLabels';
import { DrawerContent } from '../routes';
import { AuthorizedNavigator } from './AuthorizedNavigator';

const Drawer = createDrawerNavigator<{ Authorized: undefined }, typeof DRAWER_ID>();

/** Milliseconds after which the first screen has usually loaded its data. */
const CONTENT_AFTER = 1500;

/**
 * Loads the drawer's content later, so that it does not slow down the first screen, or at once if the drawer is opened.
 */
function LateContent() {
  const isOpen = useDrawerStatus() === 'open';
  const [isWanted, setIsWanted] = useState(false);
  useEffect(() => {
    const timer = setTimeout(() => setIsWanted(true), isOpen ? 0 : CONTENT_AFTER);
    return () => clearTimeout(timer);
  }, [isOpen]);
  return isWanted ? (
    <Suspense fallback={null}>
      <DrawerContent />
    </Suspense>
  ) : null;
}

export function DrawerNavigator() {
  const { card } = useColours();
  const labels = useControlLabels();
  return (
    <Drawer.Navigator
      id={DRAWER_ID}
      drawerContent={() => <LateContent />}
      screenOptions={{
        headerShown: false,
        // The inbox allows swiping while it is shown, see `useDrawerSwipeBlock`.
        swipeEnabled: false,
        keyboardDismissMode: 'none',
        lazy: true,
        drawerType: 'front',
        drawerStyle: { backgroundColor: card },
        overlayAccessibilityLabel: labels.close,
      }}
    >
      <Drawer.Screen
        name="Authorized"
        component={AuthorizedNavigator}
        options={{ swipeEdgeWidth: SCREEN_WIDTH * 0.25, swipeMinDistance: 50 }}
      />
    </Drawer.Navigator>
  );
}
