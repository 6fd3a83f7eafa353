import { type RouteProp, useRoute } from '@react-navigation/native';
import type { RouteParams } from '@/core/navigation/types';
import { lazyScreen } from './lazyScreen';

const OfConversation = lazyScreen(() => import('@/features/timeline/screens/ReactionsSheet'));
const OfTeamchat = lazyScreen(() => import('@/features/teamchat/screens/ReactionsSheet'));

/** One route for all reactions, whichever feature holds the message. */
export function ReactionsScreen() {
  const { variant } = useRoute<RouteProp<RouteParams, 'Reactions'>>().params;
  return variant === 'v2teamchat' ? <OfTeamchat /> : <OfConversation />;
}
