import { type NavigationProp, type RouteProp, useNavigation, useRoute } from '@react-navigation/native';
import type { ChatRouteParams, RouteParams } from '@/core/navigation/types';

/** The route parameters of the surrounding conversation screen, and the function to change them. */
export function useChatRoute() {
  const params: ChatRouteParams = useRoute<RouteProp<RouteParams, 'Chat'>>().params ?? {};
  const { setParams } = useNavigation<NavigationProp<RouteParams, 'Chat'>>();
  return { params, setParams };
}
