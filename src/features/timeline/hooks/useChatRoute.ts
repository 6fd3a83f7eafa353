import { type NavigationProp, type RouteProp, useNavigation, useRoute } from '@react-navigation/native';
import type { ChatRouteParams, RouteParams } from '@/core/navigation/types';

/** The parameters of the conversation screen around, and their change. */
export function useChatRoute() {
  const { page, ...rest }: ChatRouteParams = useRoute<RouteProp<RouteParams, 'Chat'>>().params ?? {};
  // A link brings its numbers as text.
  const params: ChatRouteParams = { ...rest, page: Number(page) || 0 };
  const { setParams } = useNavigation<NavigationProp<RouteParams, 'Chat'>>();
  return { params, setParams: (changes: Partial<ChatRouteParams>) => setParams(changes) };
}
