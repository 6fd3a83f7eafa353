import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { useEffect } from 'react';
import type { InnerRouteParams, ShareRouteParams } from '@/core/navigation/types';
import { getUserProfile } from '@/core/store/account/actions';
import { store } from '@/core/store/store';
import { fetchInboxes } from '@/features/inbox/state/actions';
import { Share } from '@/features/share/screens/Share';
import { ShareList } from '@/features/share/screens/ShareList';

const Stack = createNativeStackNavigator<Pick<InnerRouteParams, 'Inbox'> & ShareRouteParams>();

/** The screens shown when the phone opens the app as its share target. */
export function ShareNavigator() {
  useEffect(() => {
    void store.dispatch(fetchInboxes());
    void store.dispatch(getUserProfile());
  }, []);
  return (
    <Stack.Navigator initialRouteName="Inbox" screenOptions={{ headerShown: false, animation: 'fade' }}>
      <Stack.Screen name="Inbox" component={ShareList} />
      <Stack.Screen
        name="Share"
        component={Share}
        options={{
          presentation: 'transparentModal',
          gestureEnabled: false,
          contentStyle: { backgroundColor: 'transparent' },
        }}
      />
    </Stack.Navigator>
  );
}
