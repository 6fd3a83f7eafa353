import { createNativeStackNavigator } from '@react-navigation/native-stack';
import type { InnerRouteParams } from '@/core/navigation/types';
import { FocusReturn } from '@/design/shared/FocusReturn';
import { ReviewScreen } from './ReviewScreen';
import { ReviewsScreen } from './ReviewsScreen';

const Stack = createNativeStackNavigator<Pick<InnerRouteParams, 'ReviewList' | 'Review'>>();

/** The tab "Reviews". */
export default function ReviewsNavigator() {
  return (
    <Stack.Navigator
      initialRouteName="ReviewList"
      screenOptions={{ headerShown: false }}
      screenLayout={({ children }) => <FocusReturn>{children}</FocusReturn>}
    >
      <Stack.Screen name="ReviewList" component={ReviewsScreen} />
      <Stack.Screen name="Review" component={ReviewScreen} />
    </Stack.Navigator>
  );
}
