import { type NavigationProp, type RouteProp, useNavigation, useRoute } from '@react-navigation/native';
import type { ChatRouteParams, RouteParams } from '@/core/navigation/types';

/** The route parameters of the surrounding conversation screen, and the function to change them. */
export function useChatRoute() {
  const { page, ...rest }: ChatRouteParams = useRoute<RouteProp<RouteParams, 'Chat'>>().params ?? {};
  // Numbers from a link are strings.
  const params: ChatRouteParams = { ...rest, page: Number(page) || 0 };
  const { setParams } = useNavigation<NavigationProp<RouteParams, 'Chat'>>();
  return { params, setParams };
}
