import { NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, render } from '@testing-library/react';
import type { ComponentType } from 'react';
import { Text } from 'react-native';
import { navigationRef } from '@/core/navigation/navigationService';

const Main = () => <Text>Main</Text>;
const Stack = createNativeStackNavigator();

/** Draws screens above an empty one, under the app's own navigation service. */
export function renderRoutes(screens: Record<string, ComponentType>) {
  render(
    <NavigationContainer ref={navigationRef}>
      <Stack.Navigator screenOptions={{ headerShown: false }}>
        <Stack.Screen name="Main" component={Main} />
        {Object.entries(screens).map(([name, Screen]) => (
          <Stack.Screen key={name} name={name} component={Screen} options={{ presentation: 'transparentModal' }} />
        ))}
      </Stack.Navigator>
    </NavigationContainer>,
  );
  const open = navigationRef.navigate as unknown as (name: string, params?: object) => void;
  return {
    open: (name: string, params?: object) => act(async () => open(name, params)),
    routes: () => navigationRef.getRootState()?.routes.map((route) => route.name),
  };
}
