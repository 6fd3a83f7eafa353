import { type NavigationProp, type RouteProp, useNavigation, useRoute } from '@react-navigation/native';
import type { ChatRouteParams, RouteParams } from '@/core/navigation/types';

/** The parameters of the conversation screen around, and their change. */
export function useChatRoute() {
  const params: ChatRouteParams = useRoute<RouteProp<RouteParams, 'Chat'>>().params ?? {};
  const { setParams } = useNavigation<NavigationProp<RouteParams, 'Chat'>>();
  return { params, setParams: (changes: Partial<ChatRouteParams>) => setParams(changes) };
}
