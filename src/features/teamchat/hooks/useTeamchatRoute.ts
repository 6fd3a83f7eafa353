import { type NavigationProp, type RouteProp, useNavigation, useRoute } from '@react-navigation/native';
import type { RouteParams, TeamchatChatRouteParams } from '@/core/navigation/types';

/** The route parameters of the surrounding chat screen, and the function to change them. */
export function useTeamchatRoute() {
  const params: TeamchatChatRouteParams = useRoute<RouteProp<RouteParams, 'TeamchatChat'>>().params ?? {};
  const { setParams } = useNavigation<NavigationProp<RouteParams, 'TeamchatChat'>>();
  return { params, setParams };
}
