import { NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { QueryClientProvider } from '@tanstack/react-query';
import { act, render } from '@testing-library/react';
import type { ComponentType } from 'react';
import { Text } from 'react-native';
import { Provider } from 'react-redux';
import { createApiClient, getWorkspaceScopedApiClient } from '@/core/api/query/ApiClient';
import { WorkspaceApiClientContext } from '@/core/api/query/ApiClientContext';
import { QUERY_CLIENT } from '@/core/api/query/queryClient';
import { navigationRef } from '@/core/navigation/navigationService';
import { getActor } from '@/core/session/Actor';
import { store } from '@/core/store/store';
import { settings } from '@/platform/settings';

const Main = () => <Text>Main</Text>;
const Stack = createNativeStackNavigator();

/** Renders screens above an empty one, with the app's store, queries and navigation service. */
export function renderRoutes(screens: Record<string, ComponentType>) {
  const client = getWorkspaceScopedApiClient(createApiClient(settings.RAW_API_URL), getActor().workspaceId);
  render(
    <Provider store={store}>
      <QueryClientProvider client={QUERY_CLIENT}>
        <WorkspaceApiClientContext value={client}>
          <NavigationContainer ref={navigationRef}>
            <Stack.Navigator screenOptions={{ headerShown: false }}>
              <Stack.Screen name="Main" component={Main} />
              {Object.entries(screens).map(([name, Screen]) => (
                <Stack.Screen
                  key={name}
                  name={name}
                  component={Screen}
                  options={{ presentation: 'transparentModal' }}
                />
              ))}
            </Stack.Navigator>
          </NavigationContainer>
        </WorkspaceApiClientContext>
      </QueryClientProvider>
    </Provider>,
  );
  // The types know only the app's own routes, not those of a test.
  const open = navigationRef.navigate as unknown as (name: string, params?: object) => void;
  return {
    open: (name: string, params?: object) => act(async () => open(name, params)),
    routes: () => navigationRef.getRootState()?.routes.map((route) => route.name),
  };
}
