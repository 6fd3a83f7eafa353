import { createDrawerNavigator } from '@react-navigation/drawer';
import { DRAWER_ID } from '@/core/navigation/navigationService';
import { SCREEN_WIDTH } from '@/design/text/screen';
import { DrawerContent } from '../routes';
import { AuthorizedNavigator } from './AuthorizedNavigator';

const Drawer = createDrawerNavigator<{ Authorized: undefined }, typeof DRAWER_ID>();

const OPENING = ['OPEN_DRAWER', 'TOGGLE_DRAWER'];

export function DrawerNavigator() {
  return (
    <Drawer.Navigator
      id={DRAWER_ID}
      drawerContent={() => DrawerContent && <DrawerContent />}
      // Nobody is shown an empty drawer.
      UNSTABLE_router={(original) => ({
        getStateForAction: (state, action, options) =>
          !DrawerContent && OPENING.includes(action.type) ? state : original.getStateForAction(state, action, options),
      })}
      screenOptions={{
        headerShown: false,
        swipeEnabled: false,
        keyboardDismissMode: 'none',
        lazy: true,
        drawerType: 'front',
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
