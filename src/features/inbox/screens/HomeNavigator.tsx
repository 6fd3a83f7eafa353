/*
 * Wraps the inbox in a native stack with a single route, whose header is replaced by the search
 * header.
 */
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import type { InnerRouteParams } from '@/core/navigation/types';
import { SearchHeader } from '../components/header/SearchHeader';
import { Inbox } from './InboxScreen';

/**
 * Picking one key from the route params makes any other screen name a type error.
 */
const Stack = createNativeStackNavigator<Pick<InnerRouteParams, 'Inbox'>>();

/** The tab "Home". */
export function HomeNavigator() {
  return (
    <Stack.Navigator
      initialRouteName="Inbox"
      screenOptions={{ header: () => <SearchHeader />, keyboardHandlingEnabled: true }}
    >
      <Stack.Screen name="Inbox" component={Inbox} />
    </Stack.Navigator>
  );
}
