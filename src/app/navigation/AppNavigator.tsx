import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { isShare } from '@/core/session/shareMode';
import { DrawerNavigator } from './DrawerNavigator';
import { PlaceholderScreen } from './PlaceholderScreen';

const Stack = createNativeStackNavigator<{ AuthorizedParent: undefined }>();

/** The root of the signed-in app: the share extension's own screens, or the whole app. */
export function AppNavigator() {
  return (
    <Stack.Navigator screenOptions={{ headerShown: false }}>
      <Stack.Screen name="AuthorizedParent">
        {() => (isShare ? <PlaceholderScreen /> : <DrawerNavigator />)}
      </Stack.Screen>
    </Stack.Navigator>
  );
}
