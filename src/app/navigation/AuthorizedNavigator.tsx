import { createNativeStackNavigator, type NativeStackNavigationOptions } from '@react-navigation/native-stack';
import { Suspense, useEffect } from 'react';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import type { AuthorizedRouteParams, ChatRouteParams, TeamchatChatRouteParams } from '@/core/navigation/types';
import { LoadingOverlay } from '@/design/loading/LoadingOverlay';
import { FocusReturn } from '@/design/shared/FocusReturn';
import { bottomSheetRoutes, fullScreenRoutes, stackModalRoutes } from '../routes';
import { startupLoads } from '../startupLoads';
import {
  BOTTOM_SHEET_MODAL_OPTIONS,
  BOTTOM_SHEETS_NAVIGATOR_SCREEN_OPTIONS,
  getStackModalOptions,
  STACK_MODAL_NAVIGATOR_SCREEN_OPTIONS,
} from './screenOptions';

const Stack = createNativeStackNavigator<AuthorizedRouteParams>();

const names = <Table extends object>(table: Table) => Object.keys(table) as (keyof Table)[];

/**
 * The id of the chat that a screen shows. A chat that is opened from another one gets its own screen, so that "back"
 * returns to the first.
 */
const identities: { [name: string]: ((params?: object) => string | undefined) | undefined } = {
  Chat: (params?: ChatRouteParams) => params?.conversationId,
  TeamchatChat: (params?: TeamchatChatRouteParams) => params?.id,
};

/** The navigator with the tabs ("Main") and all screens that open above them. */
export function AuthorizedNavigator() {
  const card = getStackModalOptions(useSafeAreaInsets().top);
  const fullScreenOptions: { [Name in keyof typeof fullScreenRoutes]?: NativeStackNavigationOptions } = {
    Attachments: card,
    Search: { animation: 'fade_from_bottom' },
  };

  // Runs for each workspace, because the navigator is mounted again when the workspace changes.
  useEffect(() => {
    for (const load of startupLoads) load();
  }, []);

  return (
    <Stack.Navigator
      initialRouteName="Main"
      screenOptions={{ headerShown: false }}
      screenLayout={({ children, route }) => (
        // A sheet does not cover the whole screen, so it needs no loading indicator of that size.
        <Suspense fallback={route.name in bottomSheetRoutes ? null : <LoadingOverlay />}>
          <FocusReturn>{children}</FocusReturn>
        </Suspense>
      )}
    >
      {names(fullScreenRoutes).map((name) => (
        <Stack.Screen
          key={name}
          name={name}
          component={fullScreenRoutes[name]}
          options={fullScreenOptions[name]}
          getId={identities[name] && (({ params }) => identities[name]?.(params))}
        />
      ))}
      <Stack.Group screenOptions={BOTTOM_SHEETS_NAVIGATOR_SCREEN_OPTIONS}>
        {names(bottomSheetRoutes).map((name) => (
          <Stack.Screen
            key={name}
            name={name}
            component={bottomSheetRoutes[name]}
            options={BOTTOM_SHEET_MODAL_OPTIONS}
          />
        ))}
      </Stack.Group>
      <Stack.Group screenOptions={STACK_MODAL_NAVIGATOR_SCREEN_OPTIONS}>
        {names(stackModalRoutes).map((name) => (
          <Stack.Screen key={name} name={name} component={stackModalRoutes[name]} options={card} />
        ))}
      </Stack.Group>
    </Stack.Navigator>
  );
}
