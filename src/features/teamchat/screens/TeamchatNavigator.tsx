import { createNativeStackNavigator } from '@react-navigation/native-stack';
import type { InnerRouteParams } from '@/core/navigation/types';
import { FocusReturn } from '@/design/shared/FocusReturn';
import { DirectsScreen } from './DirectsScreen';
import { OverviewScreen } from './OverviewScreen';
import { ThreadsScreen } from './ThreadsScreen';

type Routes = Pick<InnerRouteParams, 'Overview' | 'Directs' | 'Threads'>;

const Stack = createNativeStackNavigator<Routes>();

/** Opening the list for another thread, chat or inbox creates a new screen instead of going back to an open one. */
const getThreadsId = ({ params = {} }: { params?: Routes['Threads'] }) =>
  params.threadId || params.id || params.channel?.id || params.inboxId;

/** The tab "Team Chat". */
export default function TeamchatNavigator() {
  return (
    <Stack.Navigator
      initialRouteName="Overview"
      screenOptions={{ headerShown: false }}
      screenLayout={({ children }) => <FocusReturn>{children}</FocusReturn>}
    >
      <Stack.Screen name="Overview" component={OverviewScreen} />
      <Stack.Screen name="Directs" component={DirectsScreen} />
      <Stack.Screen name="Threads" component={ThreadsScreen} getId={getThreadsId} />
    </Stack.Navigator>
  );
}
