/*
 * Chooses what the signed-in app shows: the share screens if `isShare` is set, otherwise the
 * drawer. Both sit under the single route "AuthorizedParent", the name with which the screens of
 * the linking configuration begin.
 */
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { isShare } from '@/core/session/shareMode';
import { onFirstUse } from '@/design/shared/onFirstUse';
import { DrawerNavigator } from './DrawerNavigator';

const ShareNavigator = onFirstUse(async () => (await import('./ShareNavigator')).ShareNavigator);

const Stack = createNativeStackNavigator<{ AuthorizedParent: undefined }>();

/** The screens of the signed-in app, or those of the share extension. */
export function AppNavigator() {
  return (
    <Stack.Navigator screenOptions={{ headerShown: false }}>
      <Stack.Screen name="AuthorizedParent">{() => (isShare ? <ShareNavigator /> : <DrawerNavigator />)}</Stack.Screen>
    </Stack.Navigator>
  );
}
